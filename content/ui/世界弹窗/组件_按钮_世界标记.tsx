import { RingButton } from '../新建筑弹窗/_ring';

export default <RingButton src="icon:flag-objective" label="标记" />;
