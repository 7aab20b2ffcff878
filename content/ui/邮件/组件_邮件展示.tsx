import { GIFTS, Gifts } from './_letter';

// A letter, with what lies in it.
export default (
    <com w={660} bg="dialog" pages={GIFTS}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="邮件" self="stretch" />
        <column pad={[20, 28, 28, 28]} gap={18}>
            <text name="lb_title" size={28} color="gold" align="center" self="stretch">
                欢迎来到长夜之城
            </text>
            <box bg="inset" pad={[20, 24, 24, 24]} self="stretch">
                <text name="lb_content" size={24} w={556} wrap color="text" lineGap={8}>
                    你的名字已经写进名册了。
                </text>
            </box>
            <row gap={12} align="center" self="stretch" when="c_type=未领取|已领取">
                <Gifts />
            </row>
            <use
                of="ui://公用0组件/按钮_公用_黄"
                name="btn_get"
                title="领取"
                w={260}
                self="center"
                when="c_type=未领取"
            />
            <use
                of="ui://公用0组件/按钮_公用_蓝"
                name="btn_ok"
                title="确定"
                w={260}
                self="center"
                when="c_type=已领取|纯邮件"
            />
        </column>
    </com>
);
