/** An officer of the force has ordered to attack or to defend a city. */
export default (
    <com w={640} bg="dialog" pages={{ 类型: ['攻城', '守城'], 时间: ['1', '2'] }}>
        <use
            of="ui://公用0组件/组件_弹窗框"
            name="com_pub_layer"
            title="攻城令"
            self="stretch"
            on={[['类型=守城', { title: '守城令' }]]}
        />
        <column pad={[24, 32, 28, 32]} gap={16} align="center">
            <row gap={22} align="center" self="stretch">
                <box w={104} h={104} bg="btn-round" align="center" justify="center">
                    <image
                        src="icon:crossed-swords"
                        tint="red"
                        w={64}
                        h={64}
                        on={[['类型=守城', { src: 'icon:shield', tint: 'blue' }]]}
                    />
                </box>
                <column grow={1} gap={8}>
                    <use of="ui://世界弹窗/组件_收到命令_城池" name="city_show" self="stretch" />
                    <text name="city_type" size={24} color="dim" self="stretch">
                        {'类型：{citytype}'}
                    </text>
                    <text name="army_num" size={24} color="dim" self="stretch">
                        {'驻军：{num}队'}
                    </text>
                </column>
            </row>
            <row self="stretch" gap={16} align="center" h={32}>
                <text size={24} color="dim">
                    攻打时间
                </text>
                <text name="attack_time1" size={24} color="amber">
                    {'{time1}'}
                </text>
                <text name="attack_time2" size={24} color="amber" grow={1}>
                    {'{time2}'}
                </text>
            </row>
            <box bg="inset" self="stretch" h={170} pad={[18, 22, 18, 22]}>
                <text name="info_tex" size={24} rich wrap lineGap={8} self="stretch">
                    {
                        '{office}{name}发布了{type}，{doing}[color=#ffd76e]{cityname}[/color]的成员可额外获得[color=#8fd16a]{war}[/color]战功，持续{time}小时。'
                    }
                </text>
            </box>
            <row gap={6} justify="center" self="stretch">
                <text name="occupation_name" size={24} color="amber">
                    【总统】
                </text>
                <text name="publish_name" size={24}>
                    【夜里的人】
                </text>
            </row>
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_goto" title="前往查看" w={220} />
        </column>
    </com>
);
