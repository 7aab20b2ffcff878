import { Rows, WideTab } from '../公用0组件/_sideways';
import { READY, TakeAll } from '../公用0组件/_takeAll';
import { BoxBar } from './_boxes';

const SIDEWAYS = '手机=横';

/** A list of tasks; that of the day with the boxes for its points. */
export default (
    <WideTab gap={12} pages={{ ...READY, 类型: ['每日', '赛季'] }} on={[[SIDEWAYS, { pad: [88, 0, 0, 0] }]]}>
        <row self="stretch" h={150} bg="inset-lit" pad={[0, 24, 0, 20]} gap={16} align="center" when="类型=每日">
            <column w={96} gap={4} align="center">
                <text size={24} color="dim" align="center" self="stretch">
                    今日积分
                </text>
                <text name="text_points" size={44} color="gold" align="center" outline self="stretch">
                    80
                </text>
            </column>
            <BoxBar of="ui://Zur/按钮_Zur_宝箱" number={4} />
        </row>
        <Rows item="ui://新手引导/组件_章节任务_行" gap={10} />
        <TakeAll on={[[SIDEWAYS, { right: 0, top: -10, w: 702 }]]} />
    </WideTab>
);
