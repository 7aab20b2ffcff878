// Another value for one line, which is never of a plainer colour.
export default (
    <com w={660} bg="dialog" pages={{ 状态: ['可洗炼', '待保存'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="精炼" self="stretch" />
        <column pad={[28, 32, 32, 32]} gap={22}>
            <row bg="inset" h={96} pad={[0, 20, 0, 20]} gap={16} align="center">
                <text name="text_now" size={24} rich grow={1}>
                    前军攻击+3%
                </text>
                <image src="ui://公用0组件/符号_右" w={40} h={40} tint="dim" />
                <text name="text_next" size={24} rich w={230} align="right">
                    ？
                </text>
            </row>
            <text size={24} color="dim" self="center">
                新属性的品质不会低于现在
            </text>
            <use of="ui://公用0组件/组件_公用_物品" name="com_cost" self="center" />
            <row gap={20} justify="center">
                <use of="ui://公用0组件/按钮_公用_灰" name="btn_giveUp" title="放弃" w={170} when="状态=待保存" />
                <use of="ui://公用0组件/按钮_公用_蓝" name="btn_refine" title="精炼" w={170} />
                <use of="ui://公用0组件/按钮_公用_黄" name="btn_save" title="保存" w={170} when="状态=待保存" />
            </row>
        </column>
    </com>
);
