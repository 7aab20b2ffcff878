// Newer files of the game arrive. Nothing can be closed here: the game starts anew or lets the player in by itself.
export default (
    <com w={620} h={350} bg="dialog">
        <column pad={[32, 32, 32, 32]} gap={18} grow={1}>
            <text name="text_updateTip" size={28} color="gold" align="center" self="stretch">
                更新中...
            </text>
            <box bg="inset" pad={[16, 20, 16, 20]} grow={1}>
                <list name="labelList" item="ui://登录/组件_公告_行" grow={1} />
            </box>
            <use of="ui://公用0组件/进度条_公用_黄" name="bar_progress" self="stretch" />
            <text name="text_progress" size={24} color="text" align="center" self="stretch">
                3/12 1.20M/8.40M
            </text>
        </column>
    </com>
);
