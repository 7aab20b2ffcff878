// Buildings that may stand on an empty lot.
export default (
    <com w={660} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="建造住宅建筑" self="stretch" />
        <column pad={[20, 28, 28, 28]}>
            <list name="list" item="ui://建筑系统/组件_建筑_行" gap={10} h={866} push />
        </column>
    </com>
);
