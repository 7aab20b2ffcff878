import { Coin, Shop } from './_shop';

export default (
    <Shop src="ui://商店/柜台_战令" line="战令币只在这里花得出去。">
        <Coin icon="ui://公用0/图标_战令币" />
    </Shop>
);
