import { eventButton } from './_event';

export default eventButton({ title: '王者赛', icon: '王者争霸' });
