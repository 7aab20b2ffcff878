import { RingButton } from './_ring';

export default <RingButton src="icon:shopping-cart" label="商店" />;
