import { Order } from './_order';

export default <Order src="icon:crossed-swords" tint="red" label="攻城令" />;
