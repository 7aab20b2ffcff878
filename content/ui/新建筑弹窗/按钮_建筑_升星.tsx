import { RingButton } from './_ring';

export default <RingButton src="icon:star-swirl" label="升星" />;
