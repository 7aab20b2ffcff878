/*
 * The wide button to the zombie rallies; its `desc` makes it wide.
 */
import { functionButton } from './_function';

export default functionButton({ title: '丧尸来袭', picture: '丧尸', desc: '召集成员，守住今晚' });
