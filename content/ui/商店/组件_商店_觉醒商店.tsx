import { Shop } from './_shop';

export default <Shop src="ui://商店/柜台_觉醒" line="拍卖散场以后，碎片还在。" item="ui://英雄拍卖/组件_日历新_行" />;
