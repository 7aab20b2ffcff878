import { Tab, TabRight } from '../公用0组件/_sideways';
import { OfferHead, Part } from '../活动/_parts';

// Diamonds at once, and more of them on each of thirty days.
export default (
    <Tab gap={16} pages={{ 激活: ['否', '是'], 领取: ['否', '是'], 可续费: ['否', '是'] }}>
        <OfferHead src="ui://活动_超值月卡/月卡" title="超值月卡" tall={1}>
            <text name="文本_每日领取" size={28} rich outline>
                {'每天领[color=#ffd76e]{number}[/color]钻石'}
            </text>
            <text name="文本_每日领取2" size={24} rich outline>
                {'还有{name}×{num}'}
            </text>
            <text name="文本_总计" size={24} rich outline>
                {'{days}天共得[color=#ffd76e]{total}[/color]钻石'}
            </text>
        </OfferHead>
        <TabRight>
            <Part title="购买立即获得">
                <row gap={18} align="center">
                    <loader src="ui://充值/钻石_3" w={200} h={136} />
                    <text name="文本_激活立即领取_2" size={44} color="gold" outline>
                        {'{number}'}
                    </text>
                </row>
            </Part>
            <Part title="每天再领">
                <row gap={70}>
                    <column gap={10} align="center" w={240}>
                        <use of="ui://公用0组件/组件_公用_物品" name="com_item1" />
                        <text name="文本_每日领取1" size={24} align="center" self="stretch">
                            {'{number}钻石'}
                        </text>
                    </column>
                    <column gap={10} align="center" w={240}>
                        <use of="ui://公用0组件/组件_公用_物品" name="com_item2" />
                        <text name="文本_每日领取3" size={24} align="center" self="stretch">
                            {'{name}×{num}'}
                        </text>
                    </column>
                </row>
            </Part>
        </TabRight>
        <column self="stretch" gap={14} align="center">
            <text name="文本_剩余天数" size={24} rich align="center" self="stretch" when="激活=是">
                {'月卡还剩[color=#ffd76e]{day}[/color]天'}
            </text>
            <text size={24} color="dim" align="center" self="stretch" when="激活=否">
                当天没有领取的奖励不会保留
            </text>
            <row gap={24} h={92} when="激活=是">
                <use
                    of="ui://公用0组件/按钮_公用_黄_大"
                    name="按钮_领取"
                    title="领取"
                    on={[['领取=是', { grayed: true, title: '今日已领取' }]]}
                />
                <use of="ui://公用0组件/按钮_公用_蓝_大" name="按钮_续期" title="续期" when="可续费=是" />
            </row>
            <row h={92} when="激活=否">
                <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_购买" title="购买" w={360} />
            </row>
        </column>
    </Tab>
);
