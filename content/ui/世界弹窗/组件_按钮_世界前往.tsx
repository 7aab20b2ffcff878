import { RingButton } from '../新建筑弹窗/_ring';

export default <RingButton src="icon:walking-boot" label="前往" />;
