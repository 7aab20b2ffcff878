import { FlyingIcon } from './_icon';

export default <FlyingIcon x={70} y={-20} />;
