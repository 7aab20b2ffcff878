// Turns the pages of a ranking; between the buttons stands the player's own place.
export default (
    <com w={702} h={72} dir="row" gap={16} align="center" justify="center">
        <use of="ui://公用0组件/按钮_左" name="按钮_上一页" />
        <column grow={1} gap={2} align="center">
            <text name="text_me" size={24} color="gold" align="center" self="stretch">
                我的排名：未上榜
            </text>
            <text name="text_page" size={20} color="dim" align="center" self="stretch">
                1/1
            </text>
        </column>
        <use of="ui://公用0组件/按钮_右" name="按钮_下一页" />
    </com>
);
