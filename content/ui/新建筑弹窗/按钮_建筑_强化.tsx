import { RingButton } from './_ring';

export default <RingButton src="icon:muscle-up" label="强化" />;
