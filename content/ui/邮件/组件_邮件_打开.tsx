import { GIFTS, Gifts } from './_letter';

// The letter that is open, beside all others.
export default (
    <com w={702} h={438} bg="panel" pages={GIFTS} pad={[18, 24, 18, 24]} gap={12}>
        <text name="lb_title" size={28} color="gold" align="center" self="stretch">
            欢迎来到长夜之城
        </text>
        <image src="ui://公用皮肤/divider" self="stretch" h={2} />
        <list name="list_text" item="ui://邮件/组件_邮件_正文" grow={1} self="stretch" />
        <row gap={16} h={128} align="center" self="stretch" when="c_type=未领取|已领取">
            <Gifts />
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_get" title="领取" w={200} when="c_type=未领取" />
        </row>
    </com>
);
