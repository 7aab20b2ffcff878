import { Tab, TabRight } from '../公用0组件/_sideways';
import { SixGoods, OfferHead, Part } from '../活动/_parts';

/** How far one is, where the card stands; sideways that is just below it anyway. */
const Threshold = () => (
    <row left={26} right={26} bottom={14} h={56} gap={14} align="center" when="状态=充值中|可激活 & 手机=竖">
        <use of="ui://公用0组件/进度条_公用_黄" name="progress_activate2" w={330} />
        <text name="文本_进度2" size={24} rich outline w={130}>
            {'{has}/{total}元'}
        </text>
        <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_gotoCharge" title="去充值" when="状态=充值中" />
        <use of="ui://公用0组件/按钮_公用_黄_小" name="btn_activateAgain" title="激活" when="状态=可激活" />
    </row>
);

// For whoever has paid enough: much at once, and something each day for good.
export default (
    <Tab gap={16} pages={{ 状态: ['充值中', '可激活', '已激活'], 领取: ['有', '无'] }}>
        <OfferHead src="ui://活动_永久卡/永久卡" title="永久卡" tall={0.58} more={<Threshold />}>
            <text size={28} outline>
                一次激活，天天有礼
            </text>
            <text name="文本_累计充值" size={24} rich outline>
                {'累计充值[color=#ffd76e]{total}[/color]即可免费激活'}
            </text>
            <text name="文本_保留" size={24} rich outline>
                {'没空来，最多留{days}天'}
            </text>
        </OfferHead>
        <TabRight>
            <Part title="激活立即获得">
                <SixGoods name="active_list" />
            </Part>
            <Part title="每天再领">
                <SixGoods name="reward_list" />
            </Part>
        </TabRight>
        <column self="stretch" gap={14} align="center" pad={[0, 0, 4, 0]}>
            <row gap={18} align="center" h={40} when="状态=充值中">
                <use of="ui://公用0组件/进度条_公用_黄" name="progress_activate" w={380} />
                <text name="文本_进度" size={24} rich>
                    {'{has}/{total}元'}
                </text>
            </row>
            <text size={24} color="gold" align="center" h={40} self="stretch" when="状态=可激活">
                充值已达标，永久卡等你激活
            </text>
            <text name="文本_天数" size={24} rich align="center" h={40} self="stretch" when="状态=已激活 & 领取=有">
                {'[color=#ffd76e]{days}[/color]天的奖励待领取'}
            </text>
            <text size={24} color="dim" align="center" h={40} self="stretch" when="状态=已激活 & 领取=无">
                永久卡生效中，明天再来
            </text>
            <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_充值" title="去充值" w={360} when="状态=充值中" />
            <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_激活" title="免费激活" w={360} when="状态=可激活" />
            <use
                of="ui://公用0组件/按钮_公用_黄_大"
                name="按钮_领取"
                title="全部领取"
                w={360}
                when="状态=已激活"
                on={[['领取=无', { grayed: true, title: '今日已领取' }]]}
            />
        </column>
    </Tab>
);
