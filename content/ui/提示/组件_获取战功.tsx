/** Where combat merit is won. */
export default (
    <com w={640} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="获取战功" self="stretch" />
        <column pad={[20, 24, 24, 24]}>
            <list name="list" item="ui://提示/组件_获取战功_途径" gap={10} h={420} />
        </column>
    </com>
);
