import { RingButton } from './_ring';

export default <RingButton src="icon:anvil-impact" label="锻造" />;
