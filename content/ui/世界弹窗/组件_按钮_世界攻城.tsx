import { RingButton } from '../新建筑弹窗/_ring';

export default <RingButton src="icon:crossed-swords" label="攻城" />;
