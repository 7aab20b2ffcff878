// No building for the lot: where to get one.
export default (
    <com w={600} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="建造住宅建筑" self="stretch" />
        <column pad={[28, 44, 32, 44]} gap={24} align="center">
            <use of="ui://公用0组件/组件_空状态" title="这类建筑一栋也没有" />
            <text size={24} color="text" w={500} wrap align="center">
                防线上缴获的宝箱里，常常夹着一整套图纸。
            </text>
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_go" title="去开宝箱" w={260} />
        </column>
    </com>
);
