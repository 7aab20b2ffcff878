import { RingButton } from '../新建筑弹窗/_ring';

export default <RingButton src="icon:megaphone" label="总统令" />;
