import { Body, forGoods, Page, TabPlace } from '../公用0组件/_sideways';
import { PageButton } from '../Zur/_tabs';

const SIDEWAYS = '手机=横';

/** Combat merit: the level, the points of the year and when it ends, with the ladder of rewards, the ranking and the titles. */
export default (
    <Page pages={{ 激活: ['否', '可领取', '已领取'], 页签: ['排行', '奖励', '称号'] }} on={forGoods}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="战功" self="stretch" />
        {/* Sideways it stands beside the buttons of the tabs, and the time below them. */}
        <box self="stretch" h={256} on={[[SIDEWAYS, { left: 24, right: 24, top: 108, h: 122 }]]}>
            <loader src="ui://战功/封面" left={0} right={0} top={0} bottom={0} fit="cover" when="手机=竖" />
            <image src="ui://公用皮肤/inset" right={0} top={0} w={702} h={122} when={SIDEWAYS} />
            <column at={[26, 16]} w={400} gap={8} on={[[SIDEWAYS, { at: [738, 20], w: 300 }]]}>
                <row gap={10} align="end">
                    <text size={28} outline>
                        战功等级
                    </text>
                    <text name="文本_等级" size={44} color="gold" outline w={150}>
                        1
                    </text>
                </row>
                <text name="文本_战功" size={24} color="gold" outline self="stretch">
                    5000/114800
                </text>
            </column>
            <column at={[26, 120]} w={380} gap={8} on={[[SIDEWAYS, { at: [0, 62], w: 702 }]]}>
                <use of="ui://Zur/进度条_Zur" name="组件_进度条" w={380} on={[[SIDEWAYS, { w: 702 }]]} />
                <text name="text_time" size={24} rich outline self="stretch">
                    {'结算倒计时 [color=#ffd76e]{time}[/color]'}
                </text>
            </column>
            <column
                right={20}
                top={10}
                w={200}
                gap={6}
                align="center"
                bg="field"
                pad={[8, 8, 8, 8]}
                on={[[SIDEWAYS, { right: 2, top: 1, w: 250, h: 120, pad: 0 }]]}
            >
                <text
                    size={24}
                    align="center"
                    self="stretch"
                    on={[
                        ['激活=可领取', { text: '点击领取' }],
                        ['激活=已领取', { text: '登顶奖励' }],
                        [SIDEWAYS, { at: [6, 16], w: 120 }],
                    ]}
                >
                    激活即得
                </text>
                <use of="ui://公用0组件/组件_公用_物品" name="com_item" on={[[SIDEWAYS, { right: 0, top: 0 }]]} />
                <use
                    of="ui://公用0组件/按钮_公用_黄_小"
                    name="按钮_激活"
                    title="激活"
                    when="激活=否"
                    on={[[SIDEWAYS, { at: [4, 54] }]]}
                />
            </column>
            <use
                of="ui://公用0组件/按钮_说明"
                name="按钮_说明"
                right={236}
                top={14}
                on={[[SIDEWAYS, { right: 254, top: 4 }]]}
            />
        </box>
        <Body gap={12}>
            <row gap={9} self="stretch">
                <PageButton of="ui://公用0组件/按钮_分页" name="按钮_奖励" order={1} title="奖励" page="奖励" />
                <PageButton of="ui://公用0组件/按钮_分页" name="按钮_排行" order={1} title="排行" page="排行" />
                <PageButton of="ui://公用0组件/按钮_分页" name="按钮_称号" order={1} title="称号" page="称号" />
            </row>
            <TabPlace low />
        </Body>
    </Page>
);
