// What the operators have to say to everybody.
export default (
    <com w={702} h={1010} pages={{ 列表: ['有', '无'] }} opaque={false}>
        <list name="list" item="ui://邮件/组件_公告_行" gap={10} left={0} right={0} top={12} bottom={16} />
        <box left={0} right={0} top={0} bottom={0} justify="center" align="center" when="列表=无">
            <use of="ui://公用0组件/组件_空状态" title="没有公告" />
        </box>
    </com>
);
