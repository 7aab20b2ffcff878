import { functionButton } from './_function';

export default functionButton({ title: '丧尸来袭', picture: '丧尸', desc: '集结成员，一起守住今晚' });
