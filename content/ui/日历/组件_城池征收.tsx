// What the cities of the force have paid.
export default (
    <com w={660} bg="dialog" align="center">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="城池征收" self="stretch" />
        <column pad={[20, 30, 32, 30]}>
            <use of="ui://日历/组件_征收" name="组件_征收" />
        </column>
    </com>
);
