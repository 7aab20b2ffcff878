import { RingButton } from './_ring';

export default <RingButton src="icon:rank-3" label="军衔" />;
