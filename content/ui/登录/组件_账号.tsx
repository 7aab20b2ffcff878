// Logging in to an account of the game's own, or making one.
export default (
    <com w={620} bg="dialog" pages={{ 类型: ['登录', '注册'], 错误: ['无', '有'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="账号登录" self="stretch" />
        <column pad={[28, 44, 32, 44]} gap={18}>
            <row gap={0} justify="center">
                {['登录', '注册'].map((type) => (
                    <use
                        of="ui://公用0组件/按钮_分页"
                        name={`页签_${type}`}
                        title={type}
                        w={250}
                        picks={`类型=${type}`}
                        on={[[`类型=${type}`, { pages: { 选中: '是' } }]]}
                    />
                ))}
            </row>
            <box bg="field" pad={[0, 18, 0, 18]} h={72} justify="center">
                <input
                    name="input_name"
                    size={28}
                    h={56}
                    prompt="账号：2至20个字母、数字或汉字"
                    max={20}
                    self="stretch"
                />
            </box>
            <box bg="field" pad={[0, 18, 0, 18]} h={72} justify="center">
                <input name="input_password" size={28} h={56} prompt="密码：4至64位" max={64} password self="stretch" />
            </box>
            <box bg="field" pad={[0, 18, 0, 18]} h={72} justify="center" when="类型=注册">
                <input name="input_again" size={28} h={56} prompt="再输一次密码" max={64} password self="stretch" />
            </box>
            <text name="text_error" size={24} color="red" align="center" self="stretch" wrap when="错误=有">
                密码须为4至64位
            </text>
            <use
                of="ui://公用0组件/按钮_公用_黄"
                name="btn_ok"
                title="登录"
                w={300}
                self="center"
                on={[['类型=注册', { title: '注册并登录' }]]}
            />
        </column>
    </com>
);
