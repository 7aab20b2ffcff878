import { eventButton } from './_event';

export default eventButton({ title: '擂台', icon: '擂台' });
