import { eventButton } from './_event';

export default eventButton({ title: '双倍战功', icon: '双倍战功' });
