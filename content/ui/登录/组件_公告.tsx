// News of the operators, before and after the player has entered. The text comes as one row, so that long ones scroll.
export default (
    <com w={660} bg="dialog" pages={{ type: ['msg'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="公告" self="stretch" />
        <column pad={[20, 28, 28, 28]} gap={14}>
            <text name="label1" size={28} color="gold" align="center" self="stretch">
                进城须知
            </text>
            <box bg="inset" pad={[16, 20, 16, 20]}>
                <list name="labelList" item="ui://登录/组件_公告_行" h={456} />
            </box>
        </column>
    </com>
);
