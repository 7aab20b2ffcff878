import { eventButton } from './_event';

export default eventButton({ title: '国王争霸', icon: '国王争霸' });
