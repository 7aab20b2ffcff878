import { RingButton } from './_ring';

export default <RingButton src="icon:sword-brandish" label="训练" />;
