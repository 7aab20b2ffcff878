// What a skill does at its next level.
export default (
    <com w={600} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="下一级效果" self="stretch" />
        <column pad={[26, 30, 36, 30]}>
            <text name="desc" size={24} wrap lineGap={8} self="stretch">
                每回合使前军抗性+16%，持续1回合
            </text>
        </column>
    </com>
);
