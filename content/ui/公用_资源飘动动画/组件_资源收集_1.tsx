import { FlyingIcon } from './_icon';

export default <FlyingIcon x={-60} y={-50} />;
