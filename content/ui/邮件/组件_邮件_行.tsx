// A letter: whether it was opened, what it is about, and whether something lies in it.
export default (
    <com
        w={702}
        h={124}
        bg="panel"
        pages={{ 已读: ['未读', '已读'], 选中: ['否', '是'] }}
        on={[['已读=已读', { bg: 'inset-dim' }]]}
        dir="row"
        pad={[0, 20, 0, 16]}
        gap={16}
        align="center"
    >
        <image src="ui://公用皮肤/select" left={0} right={0} top={0} bottom={0} when="选中=是" />
        <box w={92} h={88}>
            <image src="ui://邮件/信_未读" when="已读=未读" />
            <image src="ui://邮件/信_已读" when="已读=已读" alpha={0.7} />
        </box>
        <column grow={1} gap={2}>
            <row gap={12} align="center" self="stretch">
                <use of="ui://邮件/组件_邮件_标题" name="lb_title" grow={1} />
                <text name="lb_date" size={24} color="dim" align="right" w={190}>
                    2026-01-05 12:30
                </text>
            </row>
            <row gap={8} h={56} align="center" self="stretch">
                <use of="ui://邮件/组件_邮件_摘要" name="lb_content" grow={1} />
                <image name="img_gift" src="ui://邮件/礼物" />
            </row>
        </column>
        <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_go" title="前往" right={16} bottom={12} hidden />
        <use of="ui://公用0组件/组件_红点" name="g_check" at={[88, 10]} touchable={false} />
    </com>
);
