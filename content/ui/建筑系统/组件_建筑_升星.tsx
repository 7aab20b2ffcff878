// The next star of a building, what it brings and what it takes.
export default (
    <com w={660} bg="dialog" pages={{ 状态: ['可升星', '军衔不足', '满星'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="升星" self="stretch" />
        <column pad={[20, 28, 32, 28]} gap={16} align="stretch">
            <row gap={16} justify="center" align="center">
                <use of="ui://建筑系统/组件_建筑_卡" name="com_now" />
                <image src="ui://公用0组件/符号_右" w={48} h={48} tint="amber" when="状态=可升星|军衔不足" />
                <use of="ui://建筑系统/组件_建筑_卡" name="com_next" when="状态=可升星|军衔不足" />
            </row>
            <list name="list" item="ui://建筑系统/组件_建筑_升星_行" gap={8} h={112} />
            <row bg="inset" h={112} pad={[0, 20, 0, 12]} gap={18} align="center" when="状态=可升星|军衔不足">
                <use of="ui://公用0组件/组件_公用_物品_小" name="goods" />
                <column grow={1} gap={8}>
                    <text name="text_fragment" size={24}>
                        废品站碎片
                    </text>
                    <use of="ui://公用0组件/进度条_公用_黄" name="prg_fragment" self="stretch" />
                </column>
            </row>
            <use of="ui://公用0组件/按钮_公用_黄_大" name="btn_ok" title="升星" self="center" when="状态=可升星" />
            <text name="text_limit" size={24} color="dim" self="center" when="状态=军衔不足">
                军衔达到上尉后可升到2星
            </text>
            <text size={24} color="gold" self="center" when="状态=满星">
                五星已满
            </text>
        </column>
    </com>
);
