import { RingButton } from './_ring';

export default <RingButton src="icon:cycle" label="更换" />;
