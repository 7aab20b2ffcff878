/** A kind of soldiers in the barracks. The four of them share the height of the screen. */
export default (
    <com w={696} h={190} bg="inset" opaque>
        <row left={24} right={24} top={0} bottom={0} gap={24} align="center">
            <use of="ui://公用0组件/组件_公用_物品" name="goods" touchable={false} />
            <column grow={1} gap={10}>
                <row gap={12} align="center" self="stretch">
                    <text name="text_name" size={32} outline grow={1}>
                        步兵
                    </text>
                    <text name="text_number" size={32} color="gold" outline align="right" w={200}>
                        20000
                    </text>
                </row>
                <text name="text_desc" size={24} color="dim" wrap self="stretch">
                    举着盾站在最前面。在步兵营训练。
                </text>
            </column>
        </row>
    </com>
);
