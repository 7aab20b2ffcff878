import { Body, Page, RightHalf } from '../公用0组件/_sideways';

import { starPages, starsWon } from './_stars';

// A stage of the relics: who waits there, what each star brings, and how others have fared.
export default (
    <Page pages={{ 可领取: ['否', '是'], 战报: ['无', '有'], 星数: starPages }} on={[['手机=横', { w: 1476 }]]}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" self="stretch" />
        <Body>
            <row gap={18} self="stretch">
                <box w={320} h={220} bg="panel">
                    <use of="ui://英雄遗迹/组件_英雄遗迹_画面" name="组件_画面" at={[10, 10]} />
                </box>
                <column grow={1} gap={10}>
                    <text name="文本_名字" size={32} outline self="stretch">
                        雪莉
                    </text>
                    <box h={38} self="stretch">
                        {starsWon(0, 0)}
                    </box>
                    <text name="文本_故事" size={24} color="dim" wrap self="stretch">
                        酒馆没了，酒还剩半窖。
                    </text>
                </column>
            </row>
            <use of="ui://公用0组件/组件_小标题" name="title_reward" title="星级奖励" self="stretch" />
            <column bg="inset" pad={[4, 14, 16, 14]} gap={4} self="stretch">
                <row gap={10} align="center" h={88} self="stretch">
                    <use of="ui://公用0组件/按钮_左" name="btn_left" />
                    <text name="文本_描述" size={28} color="gold" align="center" grow={1}>
                        1星奖励预览
                    </text>
                    <use of="ui://公用0组件/按钮_右" name="btn_right" />
                </row>
                <row gap={10} align="center" h={92} self="stretch">
                    <list name="list" item="ui://公用0组件/组件_公用_物品_小" dir="row" gap={14} h={92} grow={1} />
                    <use
                        of="ui://公用0组件/按钮_公用_黄"
                        name="btn_get"
                        title="领取"
                        w={180}
                        h={88}
                        on={[['可领取=否', { grayed: true }]]}
                    />
                </row>
            </column>
            <RightHalf>
                <use of="ui://公用0组件/组件_小标题" name="title_enemy" title="守关阵容" self="stretch" />
                <list
                    name="list_enemy"
                    item="ui://公用0组件/组件_公用_英雄头像框"
                    dir="row"
                    gap={16}
                    h={122}
                    self="stretch"
                />
                <use of="ui://公用0组件/组件_小标题" name="title_battle" title="本关排行" self="stretch" />
                <list
                    name="list_battle"
                    item="ui://英雄遗迹/组件_英雄遗迹_战报"
                    gap={8}
                    grow={1}
                    self="stretch"
                    when="战报=有"
                />
                <column grow={1} self="stretch" justify="center" when="战报=无">
                    <use of="ui://公用0组件/组件_空状态" title="还没有人来过这里" self="center" />
                </column>
                <row align="center" gap={20} self="stretch">
                    <text name="文本_我的排名" size={24} color="gold" grow={1}>
                        我的排名：未上榜
                    </text>
                    <use of="ui://公用0组件/按钮_公用_黄_大" name="btn_fight" title="挑战" w={300} />
                </row>
            </RightHalf>
        </Body>
    </Page>
);
