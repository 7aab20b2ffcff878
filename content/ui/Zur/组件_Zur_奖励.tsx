import { Rows, WideTab } from '../公用0组件/_sideways';
import { READY, TakeAll } from '../公用0组件/_takeAll';

/** The levels of the older pass, page by page. */
export default (
    <WideTab gap={12} pages={READY}>
        <Rows item="ui://Zur/组件_Zur_奖励_行" />
        <TakeAll on={[['手机=横', { right: 0, bottom: 0, w: 702 }]]} />
        <row self="stretch" h={88} gap={20} justify="center" align="center">
            <use of="ui://公用0组件/按钮_左" name="按钮_上一页" />
            <text name="text_page" size={24} align="center" w={160}>
                1/25
            </text>
            <use of="ui://公用0组件/按钮_右" name="按钮_下一页" />
        </row>
    </WideTab>
);
