import { Tab, TabRight } from '../公用0组件/_sideways';
import { Steps, Wheel } from '../活动/_treasure';

// Diamonds turn the wheel; draws bring points for a shop.
export default (
    <Tab gap={10} justify="between">
        <row self="stretch" h={96} bg="panel" pad={[0, 16, 0, 24]} gap={12} align="center">
            <column grow={1} gap={4}>
                <text name="文本_积分" size={28} rich self="stretch">
                    {'积分 [color=#ffd76e]{num}[/color]'}
                </text>
                <text name="活动倒计时" size={22} rich self="stretch">
                    {'剩余[color=#ffd76e]{time}[/color]'}
                </text>
            </column>
            <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_checkReward" title="查看奖励" />
            <use of="ui://公用0组件/按钮_公用_黄_小" name="btn_shop" title="珍奇商店" />
        </row>
        <TabRight>
            <Wheel />
        </TabRight>
        <row self="stretch" justify="between" align="center">
            <use of="ui://公用0组件/按钮_公用_价格" name="btn_buy1" title="抽一次" w={210} />
            <use of="ui://公用0组件/按钮_公用_价格" name="btn_buy5" title="抽五次" w={210} />
            <row h={88} gap={6} align="center">
                <use of="ui://公用0组件/按钮_勾选" name="btn_skip" />
                <text size={22}>跳过动画</text>
            </row>
        </row>
        <column bg="panel" self="stretch" align="center" gap={8} pad={[10, 0, 4, 0]}>
            <text name="文本_累计" size={22} rich>
                {'本轮已抽[color=#ffd76e]{num}[/color]次'}
            </text>
            <Steps />
        </column>
    </Tab>
);
