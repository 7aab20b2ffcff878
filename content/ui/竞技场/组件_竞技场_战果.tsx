/*
 * Shows the outcome of a fight from top to bottom: a banner with the score, the change of rank,
 * each side's name and remaining soldiers with a bar, both line-ups, and a button to confirm. The
 * page 状态 decides the look of the banner. A win is the base state, with its word, gold colour and
 * winning background written directly on the elements; a draw and a defeat override the word and
 * colour separately but share the losing background. Names, scores, percentages and bars carry
 * names of their own, while the word of the outcome has none and changes through the page alone.
 */
import { Behind, Page } from '../公用0组件/_sideways';
import { LineUps, PLACE, RIGHT, SECOND } from './_lineUps';

/**
 * Condition for the wide layout, which spends width to save height. Each side's block grows from
 * 348 to 702, the width of two line-up columns (354 + 348), and the soldiers' text moves up beside
 * the name, from 400 to the block's right edge. The rank leaves the column's flow for the top
 * right. The button is centred in the last line-up column: 754 + 354 + (348 - 260) / 2 = 1152,
 * with 44 free on either side.
 */
const SIDEWAYS = '手机=横';

// How a fight of the ladder went: bouts won, soldiers left, and the place that it brought.
export default (
    <Page pages={{ 状态: ['胜', '平', '败'] }} on={[[SIDEWAYS, { w: 1476 }]]}>
        <Behind src="file:英雄_背景" />
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub" title="战果" self="stretch" />
        <column
            grow={1}
            self="stretch"
            pad={[18, 20, 20, 20]}
            gap={14}
            on={[[SIDEWAYS, { pad: [8, 20, 8, 20], gap: 8 }]]}
        >
            <row
                align="center"
                justify="center"
                gap={30}
                self="stretch"
                bg="banner-win"
                pad={[4, 20, 4, 20]}
                on={[['状态=平|败', { bg: 'banner-lose' }]]}
            >
                <text name="文本_分数左" size={44} color="green" outline w={90} align="right">
                    3
                </text>
                <text
                    size={44}
                    outline
                    w={120}
                    align="center"
                    color="gold"
                    on={[
                        ['状态=平', { text: '平', color: 'text' }],
                        ['状态=败', { text: '败', color: 'red' }],
                    ]}
                >
                    胜
                </text>
                <text name="文本_分数右" size={44} color="red" outline w={90}>
                    2
                </text>
            </row>
            <text
                name="文本_排名"
                size={28}
                color="gold"
                align="center"
                self="stretch"
                on={[[SIDEWAYS, { right: 40, top: 18, w: 500 }]]}
            >
                排名不变
            </text>
            <row justify="between" self="stretch">
                <column w={348} gap={8} on={[[SIDEWAYS, { w: 702 }]]}>
                    <text name="文本_名字" size={24} outline self="stretch">
                        我
                    </text>
                    <text
                        name="文本_剩余兵力左"
                        size={24}
                        outline
                        self="stretch"
                        on={[[SIDEWAYS, { left: 400, right: 0, top: 0 }]]}
                    >
                        {'剩余兵力 {num}%'}
                    </text>
                    <use of="ui://公用0组件/进度条_公用_绿" name="文本_进度条左" self="stretch" />
                </column>
                <column w={348} gap={8} on={[[SIDEWAYS, { w: 702 }]]}>
                    <text name="文本_敌方名字" size={24} outline self="stretch">
                        中立势力
                    </text>
                    <text
                        name="文本_剩余兵力右"
                        size={24}
                        outline
                        self="stretch"
                        on={[[SIDEWAYS, { left: 400, right: 0, top: 0 }]]}
                    >
                        {'剩余兵力 {num}%'}
                    </text>
                    <use of="ui://公用0组件/进度条_公用_红" name="文本_进度条右" self="stretch" />
                </column>
            </row>
            <LineUps />
            <use
                of="ui://公用0组件/按钮_公用_黄"
                name="按钮_确定"
                title="确定"
                w={260}
                self="center"
                on={[[SIDEWAYS, { left: RIGHT + SECOND + (PLACE - 260) / 2, bottom: 14 }]]}
            />
        </column>
    </Page>
);
