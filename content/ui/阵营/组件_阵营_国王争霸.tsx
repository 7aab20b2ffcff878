import { Body, onLeft, Page, RightHalf } from '../公用0组件/_sideways';
import { Home } from './_home';
import { Rows } from './_members';

/** So high is the player's own place. */
const OWN = 150;

/** The contest for the lead of each force: who is the strongest by now, and what a place will bring. */
export default (
    <Page pages={{ 自己: ['是', '否'], 列表: ['有', '无'], 结束: ['否', '是'] }}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" order={5} title="领袖争霸" self="stretch" />
        <box h={300} self="stretch" on={onLeft(OWN + 64 + 24)}>
            <Home low={110} />
            <use of="ui://公用0组件/按钮_说明" name="按钮_说明" right={24} top={18} />
            <row bg="shade" left={0} right={0} bottom={0} h={120} pad={[0, 24, 0, 24]} gap={20} align="center">
                <image src="icon:throne-king" w={112} h={112} tint="gold" />
                <column grow={1} gap={6}>
                    <text size={28} color="gold" outline wrap self="stretch">
                        战力第一，就任总统
                    </text>
                    <row gap={10} align="center" when="结束=否">
                        <text size={24} outline>
                            距离结算
                        </text>
                        <text name="text_time" size={28} color="gold" outline w={260}>
                            1天 03:00:00
                        </text>
                    </row>
                    <text size={24} outline self="stretch" when="结束=是">
                        已经结算，总统已上任
                    </text>
                </column>
            </row>
        </box>
        <Body gap={12} justify="end">
            <use of="ui://阵营/组件_阵营_国王争霸_分页" name="分页签" self="stretch" />
            <box h={OWN} when="手机=横" />
            <RightHalf>
                <box grow={1} self="stretch">
                    <Rows name="list" item="ui://阵营/组件_阵营_国王争霸_行" none={{ title: '还没有人上榜' }} />
                </box>
            </RightHalf>
        </Body>
        <row
            bg="bar-bottom"
            h={OWN}
            pad={[10, 24, 10, 24]}
            gap={16}
            align="center"
            self="stretch"
            when="自己=是"
            on={[['手机=横', { left: 24, right: 750, bottom: 16 }]]}
        >
            <text name="文本_我的排名" size={32} color="gold" outline align="center" w={96}>
                未上榜
            </text>
            <use of="ui://公用0组件/组件_玩家头像_小" name="com_item_player" />
            <column grow={1} gap={6}>
                <text name="文本_角色名字" size={24} self="stretch">
                    市长
                </text>
                <row gap={8} align="center">
                    <image src="icon:swords-emblem" w={26} h={26} tint="amber" />
                    <text name="文本_战功" size={24} color="gold" w={130}>
                        128000
                    </text>
                </row>
            </column>
            <list name="myRewardList" item="ui://公用0组件/组件_公用_物品_小" dir="row" gap={8} w={192} h={92} />
        </row>
    </Page>
);
