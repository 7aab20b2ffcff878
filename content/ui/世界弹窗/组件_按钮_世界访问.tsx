import { RingButton } from '../新建筑弹窗/_ring';

export default <RingButton src="icon:open-gate" label="视察" />;
