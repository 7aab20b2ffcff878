// How the game sounds and runs on this device.
export default (
    <com w={660} bg="dialog" pages={{ 刘海设置: ['无', '有'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="设置" self="stretch" />
        <column pad={[24, 28, 30, 28]} gap={14}>
            <list name="list" item="ui://角色信息/组件_角色信息_设置_行" gap={14} h={190} self="stretch" />
            <row bg="inset" h={88} pad={[0, 20, 0, 20]} gap={16} align="center" justify="between">
                <text size={24}>高帧率（更流畅，更费电）</text>
                <use of="ui://公用0组件/按钮_开关" name="组件_帧率" />
            </row>
            <column bg="inset" pad={20} gap={14} when="刘海设置=有">
                <row gap={16} align="center">
                    <text size={24} w={130}>
                        刘海高度
                    </text>
                    <use of="ui://公用0组件/滑动条_公用" name="slider_liuhai" w={380} />
                </row>
                <row gap={16} align="center" justify="between">
                    <box w={300} h={100} bg="field">
                        <box name="liuhai" bg="bar" left={0} right={0} top={0} h={44} />
                    </box>
                    <use of="ui://公用0组件/按钮_公用_黄" name="btn_restart" title="保存并重启" w={220} h={88} />
                </row>
            </column>
        </column>
    </com>
);
