import { FlyingIcon } from './_icon';

export default <FlyingIcon x={-30} y={-100} />;
