import { Coin, Refresh, Shop } from './_shop';

export default (
    <Shop src="ui://商店/柜台_竞技" focus={0.58} line="只收赢来的钱。">
        <Coin icon="ui://公用0/图标_竞技币" />
        <Refresh />
    </Shop>
);
