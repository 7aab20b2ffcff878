/** What one force fights for tonight, and what helps it. */
export default (
    <com w={702} h={178} bg="inset" pages={{ 自己: ['否', '是'], 状态: ['未公布', '争夺中', '已占领'] }}>
        <box left={0} right={0} top={0} bottom={0} bg="inset-lit" when="自己=是" />
        <row left={0} top={0} right={0} bottom={0} pad={[0, 14, 0, 14]} gap={12} align="center">
            <column grow={1} gap={6}>
                <row gap={8} align="center" self="stretch">
                    <use of="ui://公用0组件/组件_阵营标志_小" name="com_force_tag" />
                    <text name="text_force" size={24} color="dim" grow={1}>
                        青禾同盟的目标
                    </text>
                </row>
                <text name="text_city" size={28} color="gold" outline self="stretch">
                    渡屿县
                </text>
                <row bg="tag-red" h={32} pad={[2, 12, 2, 12]} align="center" self="start" when="状态=争夺中">
                    <text size={24}>争夺中</text>
                </row>
                <row bg="tag-gold" h={32} pad={[2, 12, 2, 12]} align="center" self="start" when="状态=已占领">
                    <text size={24} color="dark">
                        已占领
                    </text>
                </row>
            </column>
            <text name="text_buff_desc" size={24} rich w={190}>
                伤害加成
            </text>
            <column w={150} gap={4} align="center">
                <use of="ui://公用0组件/按钮_公用_黄" name="btn_go" title="前往" w={150} />
                <text name="text_time_desc" size={24} color="dim" wrap align="center" self="stretch">
                    以上加成限时60分钟
                </text>
            </column>
        </row>
    </com>
);
