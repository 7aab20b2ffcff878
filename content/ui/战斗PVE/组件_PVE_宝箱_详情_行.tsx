export default (
    <com w={616} h={108} bg="inset" dir="row" pad={[8, 24, 8, 14]} gap={18} align="center">
        <use of="ui://公用0组件/组件_公用_道具_小" name="com_item" />
        <column grow={1} gap={6}>
            <text name="text_name" size={24} outline>
                新兵手册
            </text>
            <text name="text_num" size={24} color="dim">
                3~6个
            </text>
        </column>
        <text name="text_chance" size={24} color="gold">
            25%
        </text>
    </com>
);
