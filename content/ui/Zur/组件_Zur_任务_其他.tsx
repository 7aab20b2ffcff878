import { READY, TakeAll } from '../公用0组件/_takeAll';
import { BoxBar } from './_boxes';

/** A list of tasks; that of the day with the boxes for its points. */
export default (
    <com w={702} h={780} gap={12} pages={{ 类型: ['每日', '赛季'], ...READY }}>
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
        <list name="list" item="ui://新手引导/组件_章节任务_行" gap={10} grow={1} self="stretch" />
        <TakeAll />
    </com>
);
