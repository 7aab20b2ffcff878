const SIDEWAYS = '手机=横';

// The letters, with what can be done to all of them. In a wide window the one that is open lies beside them.
export default (
    <com
        w={702}
        h={1010}
        pages={{ 手机: ['竖', '横'], 列表: ['有', '无'] }}
        on={[[SIDEWAYS, { w: 1424, h: 450, pad: [0, 722, 0, 0] }]]}
        gap={10}
        opaque={false}
    >
        <box grow={1} self="stretch">
            <list name="list_infos" item="ui://邮件/组件_邮件_行" gap={6} left={0} right={0} top={12} bottom={0} />
            <box left={0} right={0} top={0} bottom={0} justify="center" align="center" when="列表=无">
                <use of="ui://公用0组件/组件_空状态" title="没有邮件" />
            </box>
        </box>
        <row h={96} gap={24} justify="center" align="center" self="stretch" when="列表=有">
            <use of="ui://公用0组件/按钮_公用_灰" name="btn_del" title="删除已读" w={240} />
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_getAll" title="一键领取" w={240} />
        </row>
        <use
            of="ui://邮件/组件_邮件_打开"
            name="com_letter"
            right={0}
            top={12}
            bottom={0}
            w={702}
            when="手机=横 & 列表=有"
        />
    </com>
);
