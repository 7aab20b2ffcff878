import { eventButton } from './_event';

export default eventButton({ title: '领袖赛', icon: '国王争霸' });
