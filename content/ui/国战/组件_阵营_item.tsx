/** What one force fights for tonight, and what helps it. */
export default (
    <com w={702} h={178} bg="inset" pages={{ 自己: ['否', '是'], 状态: ['未公布', '未开战', '争夺中', '已占领'] }}>
        <box left={0} right={0} top={0} bottom={0} bg="inset-lit" when="自己=是" />
        {/* The force's sign, until it is known which city it will be. */}
        <loader name="icon_force" left={20} top={12} bottom={12} w={180} fit="inside" when="状态=未公布" />
        <row left={0} top={0} right={0} bottom={0} pad={[0, 14, 0, 14]} gap={14} align="center">
            <box w={192} h={150}>
                <loader name="icon_city" at={[0, 0]} w={192} h={150} fit="inside" when="状态=未开战|争夺中|已占领" />
                <row bg="tag-red" h={32} pad={[2, 12, 2, 12]} left={0} bottom={0} align="center" when="状态=争夺中">
                    <text size={24}>争夺中</text>
                </row>
                <row bg="tag-gold" h={32} pad={[2, 12, 2, 12]} left={0} bottom={0} align="center" when="状态=已占领">
                    <text size={24} color="dark">
                        已占领
                    </text>
                </row>
            </box>
            <column grow={1} gap={4}>
                <text name="text_force" size={24} color="amber" self="stretch">
                    我方进攻，灯塔议会防守
                </text>
                <text name="text_city" size={32} color="gold" outline self="stretch">
                    渡屿县
                </text>
                <text name="text_buff_desc" size={24} rich self="stretch">
                    伤害加成
                </text>
            </column>
            <column w={150} gap={4} align="center">
                <use of="ui://公用0组件/按钮_公用_黄" name="btn_go" title="前往" w={150} />
                <text name="text_time_desc" size={24} color="dim" wrap align="center" self="stretch">
                    以上加成限时60分钟
                </text>
            </column>
        </row>
    </com>
);
