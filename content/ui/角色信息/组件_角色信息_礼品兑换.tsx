// A code for a gift.
export default (
    <com w={600} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="礼品兑换" self="stretch" />
        <column pad={[34, 44, 34, 44]} gap={28} align="center">
            <box bg="field" pad={[0, 18, 0, 18]} h={72} justify="center" self="stretch">
                <input name="input" size={28} h={56} prompt="请输入礼品码" max={32} self="stretch" />
            </box>
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_exchange" title="兑换" w={260} h={88} />
        </column>
    </com>
);
