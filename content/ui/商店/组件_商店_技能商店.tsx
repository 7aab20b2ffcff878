import { Shop } from './_shop';

export default <Shop src="ui://商店/柜台_技能" line="学费越交越贵，趁早。" />;
