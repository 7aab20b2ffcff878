import { FlyingIcon } from './_icon';

export default <FlyingIcon x={55} y={-70} />;
