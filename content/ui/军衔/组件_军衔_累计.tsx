// All that the player's privileges add up to.
export default (
    <com w={600} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="累计特权" self="stretch" />
        <column pad={[24, 30, 34, 30]}>
            <list name="list" item="ui://军衔/组件_军衔_文字" gap={8} h={700} self="stretch" />
        </column>
    </com>
);
