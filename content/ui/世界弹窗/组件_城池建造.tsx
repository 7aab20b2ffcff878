/** What a force builds in one of its cities, and how far it is. */
export default (
    <com w={680} h={900} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="城池建设" self="stretch" />
        <column grow={1} pad={[18, 24, 24, 24]} gap={12}>
            <text size={24} color="dim" self="stretch">
                建设由全阵营共同完成，效果归占领者所有
            </text>
            <list name="list" item="ui://世界弹窗/组件_城池建造_行" gap={8} grow={1} />
        </column>
    </com>
);
