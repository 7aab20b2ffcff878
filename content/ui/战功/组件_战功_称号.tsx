import { Rows, WideTab } from '../公用0组件/_sideways';

/** All titles that there are to win, and the way to them. */
export default (
    <WideTab gap={12}>
        <row self="stretch" bg="title" h={88} align="center" pad={[0, 8, 0, 20]} gap={12}>
            <text size={24} color="gold" grow={1} wrap>
                冬季结算时，战功前五名各得一个称号
            </text>
            <use of="ui://公用0组件/按钮_公用_蓝" name="btn_places" title="全部名次" />
        </row>
        <Rows item="ui://战功/组件_战功_称号_行" />
    </WideTab>
);
