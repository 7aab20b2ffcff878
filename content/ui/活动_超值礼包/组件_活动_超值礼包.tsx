import { Rows, Tab, TabGoods } from '../公用0组件/_sideways';
import { OfferHead } from '../活动/_parts';

// Chains of packs, each with the one that it sells now.
export default (
    <Tab>
        <OfferHead src="ui://活动_超值礼包/礼包_每月" title="超值礼包" focus={[0.86, 0.85]} when="手机=横" low>
            <text size={24} outline>
                买下一份，换大一份
            </text>
        </OfferHead>
        <TabGoods>
            <Rows item="ui://活动_超值礼包/组件_活动_超值礼包_行" gap={14} />
        </TabGoods>
    </Tab>
);
