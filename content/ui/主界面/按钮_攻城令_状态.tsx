import { OrderButton } from './_order';

export default <OrderButton src="icon:crossed-swords" tint="red" />;
