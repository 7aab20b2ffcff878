// How far the defence line has to be pushed before the next pod opens.
export default (
    <com w={600} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="唤醒条件" self="stretch" />
        <column pad={[34, 44, 32, 44]} gap={22} align="center">
            <text name="text_tip" size={24} wrap w={500} align="center">
                {'防线推进到第{target}关后，才有足够的电力唤醒英雄。'}
            </text>
            <use of="ui://公用0组件/进度条_公用_蓝" name="bar" w={460} />
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_go" title="前往防线" w={220} />
        </column>
    </com>
);
