const Line = ({ time, title }: { time: string; title: string }) => (
    <row bg="inset" h={60} pad={[0, 20, 0, 20]} gap={18} align="center" self="stretch">
        <text name={time} size={28} color="gold" w={100}>
            20:00
        </text>
        <text size={24} grow={1}>
            {title}
        </text>
    </row>
);

/** What will happen at the capital today. */
export default (
    <com w={620} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="今日首府争夺战" self="stretch" />
        <box h={270} self="stretch">
            <image src="ui://公用皮肤/glow" at={[70, -60]} w={480} h={400} alpha={0.9} />
            <loader name="icon_city" at={[192, 37]} w={236} h={190} fit="inside" />
        </box>
        <column pad={[0, 32, 28, 32]} gap={12} align="center">
            <text size={24} wrap align="center" self="stretch">
                四座城门今晚打开：先占城门，再取首府。
            </text>
            <Line time="text_start" title="城门可以攻打" />
            <Line time="text_quiet" title="首府一旦停战，占领者获胜" />
            <Line time="text_end" title="争夺战结束" />
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_go" title="前往首府" w={240} />
        </column>
    </com>
);
