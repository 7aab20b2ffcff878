/** An officer gives his whole force an order, for diamonds, and is thanked for it. */
export default (
    <com w={620} bg="dialog" pages={{ 命令: ['攻城令', '守城令', '行政令', '建设令', '训练令'], 生效: ['否', '是'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="阵营命令" self="stretch" />
        <column pad={[24, 32, 28, 32]} gap={18} align="center">
            <row gap={22} align="center" self="stretch">
                <box w={116} h={116} bg="btn-round" align="center" justify="center">
                    <image
                        src="icon:crossed-swords"
                        tint="gold"
                        w={72}
                        h={72}
                        on={[
                            ['命令=守城令', { src: 'icon:shield' }],
                            ['命令=行政令', { src: 'icon:scroll-quill' }],
                            ['命令=建设令', { src: 'icon:hammer-nails' }],
                            ['命令=训练令', { src: 'icon:rally-the-troops' }],
                        ]}
                    />
                </box>
                <column grow={1} gap={8}>
                    <text name="text_name" size={32} color="gold" self="stretch">
                        攻城令
                    </text>
                    <text name="text_city" size={24} self="stretch">
                        青禾城
                    </text>
                </column>
            </row>
            <box bg="inset" self="stretch" h={132} pad={[16, 20, 16, 20]}>
                <text name="text_content" size={24} wrap self="stretch">
                    本国参与进攻目标城市的成员可额外获得200%战功
                </text>
            </box>
            <row self="stretch" gap={10} align="center">
                <text size={24} color="dim">
                    发布者
                </text>
                <text name="text_official" size={24} color="amber">
                    总统
                </text>
                <text name="text_operator" size={24} grow={1}>
                    夜里的人
                </text>
            </row>
            <row self="stretch" gap={10} align="center">
                <text size={24} color="dim">
                    发布奖励
                </text>
                <loader name="icon" w={36} h={36} fit="inside" />
                <text name="text_use" size={24} color="gold" grow={1}>
                    5000
                </text>
                <text name="text_times" size={24} color="dim" align="right" w={180} when="命令=训练令">
                    {'今日 {num}/{max}'}
                </text>
            </row>
            <use of="ui://公用0组件/按钮_公用_价格" name="btn_ok" title="发布" w={220} />
        </column>
    </com>
);
