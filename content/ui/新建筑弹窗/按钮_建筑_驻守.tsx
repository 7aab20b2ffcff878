import { RingButton } from './_ring';

export default <RingButton src="icon:guarded-tower" label="驻守" />;
