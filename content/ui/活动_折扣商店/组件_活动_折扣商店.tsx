import { Tab, TabGoods } from '../公用0组件/_sideways';
import { OfferHead, ShopCards, TimeLeft } from '../活动/_parts';

// The more was paid for diamonds, the further they go.
export default (
    <Tab>
        <OfferHead
            src="ui://活动_折扣商店/折扣商店"
            title="折扣商店"
            h={200}
            focus={[0.5, 0.85]}
            low
            more={<use of="ui://公用0组件/按钮_公用_黄" name="按钮_充值" title="去充值" right={16} bottom={14} />}
        >
            <text name="文本_累充" size={24} rich outline>
                {'本轮已充值[color=#ffd76e]{number}[/color]元'}
            </text>
            <TimeLeft />
        </OfferHead>
        <TabGoods>
            <ShopCards />
        </TabGoods>
    </Tab>
);
