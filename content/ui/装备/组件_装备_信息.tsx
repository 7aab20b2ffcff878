// What the stars of a piece add.
export default (
    <com w={660} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="装备信息" self="stretch" />
        <column pad={[24, 32, 32, 32]} gap={18}>
            <row gap={20} align="center">
                <use of="ui://公用0组件/组件_公用_装备" name="com_item" />
                <column gap={8} grow={1}>
                    <text name="text_name" size={32} outline>
                        消防斧
                    </text>
                    <text name="text_set" size={24} color="gold">
                        夜巡
                    </text>
                    <text name="text_desc" size={24} color="dim" wrap self="stretch" />
                </column>
            </row>
            <list name="list" item="ui://装备/组件_装备_信息_行" gap={8} h={292} push />
        </column>
    </com>
);
