export default (
    <com w={580} bg="dialog" align="center">
        <row name="com_pub" bg="dialog-head" self="stretch" h={72} justify="center" align="center">
            <text size={32} outline>
                网络已断开
            </text>
        </row>
        <column pad={[40, 40, 32, 40]} gap={24} align="center">
            <image src="icon:unplugged" w={92} h={92} tint="dim" />
            <text size={24} w={480} wrap align="center" color="text">
                和城里的联络中断了。检查一下网络，我们在登录处等你。
            </text>
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_ok" title="重新登录" w={240} />
        </column>
    </com>
);
