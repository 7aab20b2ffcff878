import { Shop } from './_shop';

export default <Shop src="ui://商店/柜台_钞票" line="要多少有多少，一次比一次贵。" />;
