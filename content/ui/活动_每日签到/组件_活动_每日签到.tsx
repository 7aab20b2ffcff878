import { Tab, TabGoods } from '../公用0组件/_sideways';
import { OfferHead } from '../活动/_parts';

// Something for coming, each day: thirty days in a row of their own.
export default (
    <Tab pages={{ 签到: ['旧', '新'] }}>
        <OfferHead src="ui://活动_每日签到/每日签到" title="每日签到" h={200} low>
            <text size={24} outline>
                漏一天也不作废
            </text>
            <text name="文本_累计" size={24} rich outline>
                {'已签到[color=#ffd76e]{day}[/color]天'}
            </text>
        </OfferHead>
        <TabGoods>
            <list
                name="list"
                item="ui://活动_每日签到/组件_活动_每日签到_天"
                dir="wrap"
                gap={10}
                columnGap={10}
                grow={1}
                self="stretch"
            />
        </TabGoods>
    </Tab>
);
