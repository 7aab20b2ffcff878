import { RingButton } from './_ring';

export default <RingButton src="icon:microscope" label="研究" />;
