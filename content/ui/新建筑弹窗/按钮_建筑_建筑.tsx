import { RingButton } from './_ring';

export default <RingButton src="icon:hammer-nails" label="建造" />;
