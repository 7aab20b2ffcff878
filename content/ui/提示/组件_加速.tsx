// Items that shorten a job: choose one, choose how many.
export default (
    <com w={660} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="加速" self="stretch" />
        <column pad={[28, 32, 32, 32]} gap={22}>
            <row bg="inset" pad={[14, 24, 14, 24]} justify="between" align="center">
                <column gap={2}>
                    <text size={24} color="dim">
                        剩余时间
                    </text>
                    <text name="text_time" size={32}>
                        02:11:40
                    </text>
                </column>
                <image src="ui://公用0组件/符号_右" w={44} h={44} tint="dim" />
                <column gap={2} align="end">
                    <text size={24} color="dim">
                        使用之后
                    </text>
                    <text name="text_time_after" size={32} color="green">
                        00:11:40
                    </text>
                </column>
            </row>
            <list name="list_item" item="ui://提示/组件_加速_道具" dir="row" gap={20} h={154} w={540} self="center" />
            <text name="文本_道具描述" size={24} w={596} color="text" align="center">
                午休取消，大家都理解。
            </text>
            <use of="ui://公用0组件/组件_数量" name="slider_item_num" self="stretch" />
            <text name="text_use_item_count" size={24} rich self="center">
                {'使用 [color=#ffd76e]{use}[/color]/{max}'}
            </text>
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_use" title="使用" w={260} self="center" />
        </column>
    </com>
);
