import { Tab, TabRight } from '../公用0组件/_sideways';
import { TimeLeft } from '../活动/_parts';
import { Drawn, Skip, Wheel } from '../活动/_treasure';

// Purchases bring draws, and the player chooses what stands on the wheel.
export default (
    <Tab gap={10} justify="between">
        <row self="stretch" h={96} bg="panel" pad={[0, 16, 0, 24]} gap={14} align="center">
            <column grow={1} gap={4}>
                <text name="文本_次数" size={28} rich self="stretch">
                    {'剩余抽奖次数 [color=#ffd76e]{num}[/color]'}
                </text>
                <text name="文本_充值" size={24} color="dim" self="stretch">
                    {'每充值{num}元得一次'}
                </text>
            </column>
            <TimeLeft />
            <use of="ui://公用0组件/按钮_公用_黄_小" name="按钮_充值" title="去充值" />
        </row>
        <TabRight>
            <Wheel />
        </TabRight>
        <row self="stretch" justify="between" align="center">
            <use of="ui://公用0组件/按钮_公用_蓝_小" name="按钮_选择奖励" title="选择奖励" />
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_ok" title="转一次" w={190} h={84} />
            <use of="ui://公用0组件/按钮_公用_蓝_小" name="按钮_抽奖记录" title="抽奖记录" />
            <Skip />
        </row>
        <Drawn />
    </Tab>
);
