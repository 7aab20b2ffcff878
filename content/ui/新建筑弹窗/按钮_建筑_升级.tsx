import { RingButton } from './_ring';

export default <RingButton src="icon:upgrade" label="升级" />;
