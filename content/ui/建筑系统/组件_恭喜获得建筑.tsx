export default (
    <com w={620} opaque={false} align="center" pages={{ c_showType: ['获得'] }}>
        <use of="ui://公用0组件/组件_特效_标题" name="eff_show" />
        <box w={420} h={330} justify="center" align="center">
            <image src="ui://公用皮肤/glow" at={[-10, -40]} w={440} h={400} />
            <loader name="icon" w={320} h={320} />
        </box>
        <row bg="title-dark" w={480} h={56} justify="center" align="center">
            <text name="text_name" size={32} color="gold" outline>
                罐头厂
            </text>
        </row>
        <box h={20} />
        <text name="text_time" size={24} color="dim" rich>
            {'{time}秒后关闭'}
        </text>
    </com>
);
