import { eventButton } from './_event';

export default eventButton({ title: '双倍', icon: '双倍战功' });
