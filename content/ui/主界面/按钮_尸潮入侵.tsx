import { eventButton } from './_event';

export default eventButton({ title: '尸潮', icon: '尸潮' });
