import { RingButton } from './_ring';

export default <RingButton src="icon:recycle" label="分解" />;
