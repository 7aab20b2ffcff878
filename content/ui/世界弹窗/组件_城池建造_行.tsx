/** One building of a city, with its effect now and the work that is left to the next level. */
export default (
    <com w={632} h={138} bg="inset" pages={{ 满级: ['否', '是'], 状态: ['空闲', '建设中', '可领取'] }}>
        <box at={[16, 19]} w={100} h={100} bg="btn-round" align="center" justify="center">
            <loader name="icon" w={84} h={84} fit="inside" />
        </box>
        <row at={[134, 16]} w={310} gap={12} align="center">
            <text name="text_name" size={24}>
                城墙
            </text>
            <text name="text_level" size={24} color="gold" grow={1}>
                {'{level}级'}
            </text>
        </row>
        <text name="text_desc" size={24} color="green" at={[134, 54]} w={310}>
            守军攻防+2%
        </text>
        <use of="ui://公用0组件/进度条_公用_蓝" name="prg_bar" at={[134, 92]} w={310} />
        <use
            of="ui://公用0组件/按钮_公用_蓝"
            name="btn_build"
            title="建设"
            w={150}
            at={[464, 33]}
            when="满级=否 & 状态=空闲"
        />
        <text name="text_time" size={24} color="amber" at={[464, 10]} w={150} align="center" when="状态=建设中">
            00:09:59
        </text>
        <use of="ui://公用0组件/按钮_公用_蓝" name="btn_speed" title="加速" w={150} at={[464, 48]} when="状态=建设中" />
        <use of="ui://公用0组件/按钮_公用_黄" name="btn_take" title="领取" w={150} at={[464, 33]} when="状态=可领取" />
        <text size={24} color="dim" at={[464, 54]} w={150} align="center" when="满级=是 & 状态=空闲">
            已满级
        </text>
    </com>
);
