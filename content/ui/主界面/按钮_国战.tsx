import { eventButton } from './_event';

export default eventButton({ title: '国战', icon: '国战' });
