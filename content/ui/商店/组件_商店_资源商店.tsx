import { Shop } from './_shop';

export default <Shop src="ui://商店/柜台_资源" line="头一份不收钱。明天也是。" />;
