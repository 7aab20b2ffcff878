import { Tab, TabRight } from '../公用0组件/_sideways';
import { OfferHead, ShopCards, TimeLeft } from '../活动/_parts';

// Whoever buys diamonds chooses a gift. Coins are among them, and each coin has a shop.
export default (
    <Tab gap={12} pages={{ 页面: ['自选', '兑换'], 领取: ['否', '是'] }}>
        <OfferHead src="ui://活动_自选豪礼/自选豪礼" title="自选豪礼" h={200}>
            <text name="文本_条件" size={24} rich outline>
                {'每购买[color=#ffd76e]{number}[/color]钻石，任选一份'}
            </text>
            <TimeLeft name="文本_倒计时" />
        </OfferHead>
        <TabRight gap={12}>
            <row self="stretch" gap={8}>
                <use of="ui://活动_自选豪礼/按钮_活动_自选豪礼_页" name="按钮_自选" title="自选" />
                <use of="ui://活动_自选豪礼/按钮_活动_自选豪礼_页" name="按钮_兑换" title="兑换" />
            </row>
            <list
                name="list"
                item="ui://活动_自选豪礼/组件_活动_自选豪礼_选项"
                dir="wrap"
                columns={4}
                gap={12}
                columnGap={14}
                grow={1}
                self="stretch"
                when="页面=自选"
            />
            <list
                name="list_tab"
                item="ui://活动_自选豪礼/按钮_活动_自选豪礼_币"
                dir="row"
                gap={8}
                self="stretch"
                h={92}
                when="页面=兑换"
            />
            <ShopCards name="list_2" when="页面=兑换" />
        </TabRight>
        <row self="stretch" h={96} gap={20} justify="between" align="center" when="页面=自选">
            <text name="文本_可领取" size={28} rich>
                {'可领取[color=#ffd76e]{count}[/color]份'}
            </text>
            <row gap={16}>
                <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_充值" title="去充值" w={180} />
                <use
                    of="ui://公用0组件/按钮_公用_黄"
                    name="按钮_领取"
                    title="领取"
                    w={180}
                    on={[['领取=否', { grayed: true }]]}
                />
            </row>
        </row>
    </Tab>
);
