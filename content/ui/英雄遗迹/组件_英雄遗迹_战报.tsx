// Somebody who has fought in a stage.
export default (
    <com w={702} h={96} bg="inset" dir="row" pad={[4, 12, 4, 12]} gap={14} align="center">
        <use of="ui://公用0组件/组件_玩家头像_小" name="com_item_player" />
        <text name="文本_名称" size={24} grow={1}>
            幸存者
        </text>
        <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_watch" title="观战" w={140} h={88} />
    </com>
);
