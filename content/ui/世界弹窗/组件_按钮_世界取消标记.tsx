import { RingButton } from '../新建筑弹窗/_ring';

export default <RingButton src="icon:cancel" label="取消标记" />;
