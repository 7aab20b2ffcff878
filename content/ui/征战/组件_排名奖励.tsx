// What the places of a ranking bring.
export default (
    <com w={660} h={980} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub" title="排名奖励" self="stretch" />
        <column grow={1} pad={[16, 18, 20, 18]} gap={12} self="stretch">
            <text name="文本_说明" size={24} color="dim" wrap self="stretch" align="center">
                每天21:00按当时的排名发放
            </text>
            <list name="list" item="ui://征战/组件_排名奖励_行" gap={10} grow={1} self="stretch" />
        </column>
    </com>
);
