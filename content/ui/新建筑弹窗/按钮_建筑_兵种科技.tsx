import { RingButton } from './_ring';

export default <RingButton src="icon:bolter-gun" label="兵种" />;
