// Which tactic beats which.
export default (
    <com w={660} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="战术克制" self="stretch" />
        <column pad={[22, 28, 30, 28]} gap={14}>
            <text size={24} wrap lineGap={6} self="stretch">
                对战使用被克制战术的英雄时，获得额外属性。
            </text>
            <list name="list" item="ui://战术/组件_战术_战术克制_行" gap={8} h={640} self="stretch" />
        </column>
    </com>
);
