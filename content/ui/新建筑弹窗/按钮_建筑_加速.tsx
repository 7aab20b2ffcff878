import { RingButton } from './_ring';

export default <RingButton src="icon:sands-of-time" label="加速" />;
