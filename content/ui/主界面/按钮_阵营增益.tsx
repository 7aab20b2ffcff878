import { eventButton } from './_event';

export default eventButton({ title: '增益', icon: '阵营增益' });
