import { OrderButton } from './_order';

export default <OrderButton src="icon:rally-the-troops" tint="gold" />;
