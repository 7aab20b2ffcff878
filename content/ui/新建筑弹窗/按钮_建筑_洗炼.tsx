import { RingButton } from './_ring';

export default <RingButton src="icon:water-drop" label="洗炼" />;
