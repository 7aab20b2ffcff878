import { Order } from './_order';

export default <Order src="icon:shield" tint="blue" label="守城令" />;
