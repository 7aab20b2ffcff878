import { eventButton } from './_event';

export default eventButton({ title: '首府战', icon: '首府争夺战' });
