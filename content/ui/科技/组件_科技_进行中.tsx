// What the institute is working on. In place of it, a word when it has nothing to do.
export default (
    <com w={750} h={124} bg="bar-bottom" pages={{ 状态: ['空闲', '研究中'], 求助: ['无', '有'] }}>
        <text size={24} color="dim" align="center" left={24} right={24} top={44} when="状态=空闲">
            研究所正闲着，选一项科技开始研究
        </text>
        <row left={24} right={24} top={18} h={92} gap={14} align="center" when="状态=研究中">
            <box w={90} h={90}>
                <use of="ui://公用0组件/组件_公用_科技" name="item" at={[0, 0]} scale={0.75} />
            </box>
            <column grow={1} gap={8}>
                <text name="text_name" size={24}>
                    盾墙反击
                </text>
                <use of="ui://公用0组件/进度条_公用_蓝" name="bar_time" self="stretch" />
            </column>
            <use of="ui://公用0组件/按钮_公用_绿_小" name="btn_help" title="求助" when="求助=有" />
            <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_speed" title="加速" />
        </row>
    </com>
);
