// A sleep pod: who lies in it, and the button that opens it.
export default (
    <com
        w={702}
        h={158}
        bg="panel"
        dir="row"
        pad={[0, 18, 0, 14]}
        gap={16}
        align="center"
        pages={{ 状态: ['可开启', '未解锁', '已开启'] }}
    >
        <box w={112} h={130}>
            <image src="icon:cryo-chamber" at={[6, 10]} w={100} h={110} tint="cyan" when="状态=可开启" />
            <image src="icon:cryo-chamber" at={[6, 10]} w={100} h={110} tint="dim" when="状态=未解锁|已开启" />
        </box>
        <column gap={8} grow={1}>
            <text name="text_name" size={28}>
                {'{order}号休眠仓'}
            </text>
            <text name="text_desc" size={22} color="dim" wrap self="stretch">
                里面的人还在睡。
            </text>
        </column>
        <list name="list_hero" item="ui://休眠仓抽卡/组件_休眠仓_英雄" dir="row" w={100} h={138} when="状态=已开启" />
        <use of="ui://公用0组件/按钮_公用_黄" name="btn_open" title="唤醒" w={150} when="状态=可开启" />
        <use of="ui://公用0组件/按钮_公用_灰" name="btn_locked" title="未解锁" w={150} when="状态=未解锁" />
    </com>
);
