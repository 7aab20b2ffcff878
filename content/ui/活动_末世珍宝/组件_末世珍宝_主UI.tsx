import { Tab, TabRight } from '../公用0组件/_sideways';
import { Drawn, Skip, Wheel } from '../活动/_treasure';

// Diamonds turn the wheel; draws bring points for a shop.
export default (
    <Tab gap={10} justify="between">
        <row self="stretch" h={96} bg="panel" pad={[0, 16, 0, 24]} gap={12} align="center">
            <column grow={1} gap={4}>
                <text name="文本_积分" size={28} rich self="stretch">
                    {'积分 [color=#ffd76e]{num}[/color]'}
                </text>
                <text name="活动倒计时" size={24} rich self="stretch">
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
            <Skip />
        </row>
        <Drawn />
    </Tab>
);
