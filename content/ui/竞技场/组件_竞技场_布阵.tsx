/*
 * Lays out the screen on which the player arranges his line-up before a fight. Counts of both
 * forces head the two lists that LineUps draws, and a hint and the buttons follow in one column.
 * In the narrow layout these stand below the lists; sideways they get fixed positions from the
 * shared constants, inside the second column of each side. The sweep button shows only on page
 * 扫荡=是.
 */
import { Behind, Page } from '../公用0组件/_sideways';
import { LineUps, PLACE, RIGHT, SECOND } from './_lineUps';

/**
 * Condition for every wide override below. Offsets count from the column's outer edge, padding of
 * 20 included: the hint starts at 354 + 40 = 394 and is 308 wide, so it ends at 702. The button
 * row starts at 754 + 354 = 1108 and ends at 1456, 20 short of the page's 1476. Two buttons of 168
 * and a gap of 12 fill its 348 exactly.
 */
const SIDEWAYS = '手机=横';

// The player's line-up against his rival's: place against place.
export default (
    <Page pages={{ 扫荡: ['否', '是'] }} on={[[SIDEWAYS, { w: 1476 }]]}>
        <Behind src="file:英雄_背景" />
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="布阵" self="stretch" />
        <column
            grow={1}
            self="stretch"
            pad={[14, 20, 20, 20]}
            gap={12}
            on={[[SIDEWAYS, { pad: [4, 20, 12, 20], gap: 8 }]]}
        >
            <row gap={14} self="stretch" h={40}>
                <image src="ui://公用皮肤/shade" left={0} right={0} top={0} bottom={0} />
                <text name="文本_我方部队" size={28} color="green" outline grow={1} align="center">
                    我方部队3/3
                </text>
                <text name="文本_敌方部队" size={28} color="red" outline grow={1} align="center">
                    敌方部队3/3
                </text>
            </row>
            <LineUps />
            <text
                size={24}
                outline
                wrap
                align="center"
                self="stretch"
                on={[[SIDEWAYS, { left: SECOND + 40, bottom: 90, w: PLACE - 40 }]]}
            >
                点击更换英雄，拖动调整出战顺序
            </text>
            {/* A fifth hero leaves room beside him. */}
            <row
                gap={20}
                justify="center"
                self="stretch"
                on={[[SIDEWAYS, { left: RIGHT + SECOND, bottom: 76, w: PLACE, gap: 12 }]]}
            >
                <use
                    of="ui://公用0组件/按钮_公用_蓝"
                    name="按钮_扫荡"
                    title="扫荡"
                    w={220}
                    when="扫荡=是"
                    on={[[SIDEWAYS, { w: 168 }]]}
                />
                <use
                    of="ui://公用0组件/按钮_公用_黄"
                    name="按钮_挑战"
                    title="开始挑战"
                    w={260}
                    on={[[SIDEWAYS, { w: 168 }]]}
                />
            </row>
        </column>
    </Page>
);
