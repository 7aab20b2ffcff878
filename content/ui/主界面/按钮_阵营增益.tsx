import { eventButton } from './_event';

export default eventButton({ title: '阵营增益', icon: '阵营增益' });
