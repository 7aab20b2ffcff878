import { OrderButton } from './_order';

export default <OrderButton src="icon:shield" tint="blue" />;
