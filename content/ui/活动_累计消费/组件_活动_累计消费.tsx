import { Tab, TabGoods } from '../公用0组件/_sideways';
import { READY, TakeAll } from '../公用0组件/_takeAll';
import { OfferHead, Rewards, TimeLeft } from '../活动/_parts';

// Diamonds spent within a week bring rewards.
export default (
    <Tab pages={READY}>
        <OfferHead src="ui://活动_累计消费/累计消费" title="累计消费" h={220} low>
            <row gap={8} align="center">
                <text size={24} outline>
                    本轮已消费
                </text>
                <text name="文本_累充" size={28} color="gold" outline>
                    0
                </text>
                <text size={24} outline>
                    钻石
                </text>
            </row>
            <TimeLeft />
        </OfferHead>
        <TabGoods>
            <Rewards />
            <TakeAll />
        </TabGoods>
    </Tab>
);
