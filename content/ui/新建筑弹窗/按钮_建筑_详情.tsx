import { RingButton } from './_ring';

export default <RingButton src="icon:info" label="详情" />;
