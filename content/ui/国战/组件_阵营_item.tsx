/** What one force fights for tonight, and what helps it. */
export default (
    <com w={702} h={202} bg="inset" pages={{ 自己: ['否', '是'], 状态: ['未公布', '争夺中', '已占领'] }}>
        <box left={0} right={0} top={0} bottom={0} bg="inset-lit" when="自己=是" />
        <column left={0} top={0} right={0} bottom={0} pad={[10, 18, 10, 18]} gap={10}>
            <row gap={14} align="center" h={88}>
                <use of="ui://公用0组件/组件_阵营标志" name="com_force_tag" />
                <column grow={1} gap={4}>
                    <text name="text_force" size={24} color="dim" self="stretch">
                        青禾同盟的目标
                    </text>
                    <row gap={12} align="center">
                        <text name="text_city" size={28} color="gold" outline maxW={240}>
                            渡屿县
                        </text>
                        <row bg="tag-red" h={30} pad={[2, 12, 2, 12]} align="center" when="状态=争夺中">
                            <text size={24}>争夺中</text>
                        </row>
                        <row bg="tag-gold" h={30} pad={[2, 12, 2, 12]} align="center" when="状态=已占领">
                            <text size={24} color="dark">
                                已占领
                            </text>
                        </row>
                    </row>
                </column>
                <use of="ui://公用0组件/按钮_公用_黄" name="btn_go" title="前往" w={150} />
            </row>
            <row gap={12} align="center" grow={1}>
                <text name="text_buff_desc" size={24} rich w={400}>
                    伤害加成
                </text>
                <text name="text_time_desc" size={24} color="amber" grow={1} align="right" wrap>
                    以上加成限时60分钟
                </text>
            </row>
        </column>
    </com>
);
