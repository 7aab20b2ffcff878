/** A search for cities, with what it has found. */
export default (
    <com w={660} h={860} bg="dialog" pages={{ 结果: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="搜索城池" self="stretch" />
        <column grow={1} pad={[16, 24, 24, 24]} gap={14}>
            <use of="ui://公用0组件/组件_搜索框" name="search" self="stretch" />
            <list name="list" item="ui://世界小地图/组件_世界_小地图_搜索_行" gap={8} grow={1} />
        </column>
        <text size={24} color="dim" at={[130, 430]} w={400} align="center" when="结果=无">
            没有找到这样的城池
        </text>
    </com>
);
