import { besideButtons, Body, forGoods, Page, TabPlace } from '../公用0组件/_sideways';
import { PageButton } from './_tabs';

const SIDEWAYS = '手机=横';

/** The season's pass: how far one is, what its last level brings, and the parts of it. */
export default (
    <Page pages={{ 激活: ['否', '是'], 页签: ['Zur', '奖励', '任务'] }} on={forGoods}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="战令" self="stretch" />
        <box self="stretch" h={226} on={besideButtons}>
            <loader src="ui://Zur/封面" left={0} right={0} top={0} bottom={0} fit="cover" when="手机=竖" />
            <image src="ui://公用皮肤/inset" left={0} right={0} top={0} bottom={0} when={SIDEWAYS} />
            <column at={[26, 16]} w={400} gap={8} on={[[SIDEWAYS, { at: [16, 14] }]]}>
                <row gap={12} align="center">
                    <text name="文本_赛季" size={24} color="text" outline>
                        赛季1
                    </text>
                    <text size={24} color="gold" outline when="激活=是 & 手机=竖">
                        高级战令已激活
                    </text>
                </row>
                <row gap={10} align="end">
                    <text size={28} outline>
                        战令等级
                    </text>
                    <text name="文本_等级" size={44} color="gold" outline w={150}>
                        12
                    </text>
                </row>
            </column>
            <column at={[26, 118]} w={290} gap={8} on={[[SIDEWAYS, { at: [216, 28], w: 190 }]]}>
                <use of="ui://Zur/进度条_Zur" name="组件_进度条" self="stretch" />
                <text name="文本_经验" size={24} rich outline self="stretch">
                    {'升级积分 [color=#ffd76e]{cur}[/color]/{max}'}
                </text>
            </column>
            <use
                of="ui://公用0组件/按钮_公用_价格"
                name="按钮_商店"
                title="战令商店"
                icon="ui://公用0/图标_战令币"
                at={[336, 10]}
                w={186}
                h={88}
                on={[[SIDEWAYS, { at: [432, 17], w: 146 }]]}
            />
            <column
                right={20}
                top={14}
                w={190}
                gap={6}
                align="center"
                bg="field"
                pad={[10, 8, 10, 8]}
                on={[[SIDEWAYS, { right: 2, top: 1, w: 120, pad: 0 }]]}
            >
                <text name="文本_奖励等级" size={24} rich align="center" self="stretch" when="手机=竖">
                    {'[color=#ffd76e]{level}[/color]级大奖'}
                </text>
                <use of="ui://公用0组件/组件_公用_物品" name="com_item" />
                <text name="文本_觉醒英雄" size={24} color="gold" align="center" self="stretch" when="手机=竖">
                    雷不动
                </text>
            </column>
        </box>
        <Body gap={12}>
            <row gap={9} self="stretch">
                <PageButton name="按钮_Zur" order={1} title="战令" page="Zur" />
                <PageButton name="按钮_奖励" order={1} title="奖励" page="奖励" />
                <PageButton name="按钮_任务" order={1} title="任务" page="任务" />
            </row>
            <TabPlace low />
        </Body>
    </Page>
);
