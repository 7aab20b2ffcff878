// A sleep pod: who lies in it, and the button that opens it.
export default (
    <com
        w={702}
        h={214}
        bg="panel"
        dir="row"
        pad={[0, 18, 0, 14]}
        gap={16}
        align="center"
        pages={{ 状态: ['可开启', '未解锁', '已开启'] }}
    >
        <image src="ui://公用皮肤/glow" at={[-26, -6]} w={230} h={230} alpha={0.35} when="状态=可开启|已开启" />
        <box w={150} h={186}>
            <image src="icon:cryo-chamber" at={[0, 12]} w={150} h={162} tint="cyan" when="状态=可开启" />
            <image src="icon:cryo-chamber" at={[0, 12]} w={150} h={162} tint="dim" when="状态=未解锁|已开启" />
        </box>
        <column gap={8} grow={1}>
            <text name="text_name" size={28}>
                {'{order}号休眠仓'}
            </text>
            <text name="text_desc" size={24} color="dim" wrap self="stretch">
                里面的人还在睡。
            </text>
        </column>
        <list name="list_hero" item="ui://休眠仓抽卡/组件_休眠仓_英雄" dir="row" w={136} h={192} when="状态=已开启" />
        <use of="ui://公用0组件/按钮_公用_黄" name="btn_open" title="唤醒" w={150} when="状态=可开启" />
        <use of="ui://公用0组件/按钮_公用_灰" name="btn_locked" title="未解锁" w={150} when="状态=未解锁" />
    </com>
);
