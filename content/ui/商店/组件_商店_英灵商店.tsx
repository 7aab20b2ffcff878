import { Coin, Refresh, Shop } from './_shop';

export default (
    <Shop src="ui://商店/柜台_英灵" focus={0.58} line="勋章换人，一天一回。">
        <Coin icon="ui://公用0/图标_英灵勋章" />
        <Refresh />
    </Shop>
);
