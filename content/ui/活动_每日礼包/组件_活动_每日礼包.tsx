import { Rows, Tab, TabGoods } from '../公用0组件/_sideways';
import { OfferHead } from '../活动/_parts';

// Something for nothing each day, and more for whoever pays a little.
export default (
    <Tab gap={16}>
        <OfferHead src="ui://活动_每日礼包/每日礼包" title="每日礼包" h={200} low>
            <text name="文本_今日" size={24} rich outline>
                {'今日已充值[color=#ffd76e]{money}[/color]元'}
            </text>
            <text name="文本_倒计时" size={24} rich outline>
                {'{time}后换新'}
            </text>
        </OfferHead>
        <TabGoods>
            <Rows item="ui://活动_每日礼包/组件_活动_每日礼包_行" gap={14} />
        </TabGoods>
    </Tab>
);
