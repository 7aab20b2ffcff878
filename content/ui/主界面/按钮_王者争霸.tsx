import { eventButton } from './_event';

export default eventButton({ title: '王者争霸', icon: '王者争霸' });
