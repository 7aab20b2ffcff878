import { RingButton } from '../新建筑弹窗/_ring';

export default <RingButton src="icon:secret-door" label="密道" />;
