// In the middle of a screen whose data haven't arrived.
export default (
    <com w={440} bg="dialog" align="center" pad={[32, 32, 28, 32]} gap={24}>
        <row gap={16} align="center">
            <image src="icon:unplugged" w={56} h={56} tint="dim" />
            <text size={24} color="text">
                这里的消息没有送到
            </text>
        </row>
        <use of="ui://公用0组件/按钮_公用_黄" name="btn_retry" title="重试" w={220} />
    </com>
);
