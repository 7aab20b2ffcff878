import { RingButton } from '../新建筑弹窗/_ring';

export default <RingButton src="icon:info" label="详情" />;
