import { RingButton } from './_ring';

export default <RingButton src="icon:team-idea" label="招募" />;
