import { eventButton } from './_event';

export default eventButton({ title: '国王赛', icon: '国王争霸' });
