/** A force has won the capital. */
export default (
    <com w={750} h={790} pages={{ 归属: ['阵营', '无'], 自己: ['否', '是'], 参战: ['否', '是'] }}>
        <image src="ui://公用皮肤/glow" at={[95, -50]} w={560} h={520} />
        <loader name="icon_force" at={[255, 50]} w={240} h={240} fit="inside" />
        <box bg="banner-win" left={0} right={0} top={296} h={120} when="归属=阵营" />
        <box bg="banner-lose" left={0} right={0} top={296} h={120} when="归属=无" />
        <text name="text_force" size={44} color="gold" outline align="center" left={0} right={0} top={326}>
            青禾同盟
        </text>
        <text name="text_desc" size={28} outline align="center" left={40} right={40} top={436}>
            占领了首府旧都
        </text>
        <text size={24} color="green" outline align="center" left={40} right={40} top={486} when="自己=是">
            本阵营的训练和研究加快，每天还有一份首府奖励
        </text>
        <column left={40} right={40} top={534} gap={8} align="center" when="参战=是">
            <text size={24} color="gold" outline align="center" self="stretch">
                参战奖励已发放
            </text>
            <list name="list_reward" item="ui://公用0组件/组件_公用_物品_小" dir="row" gap={12} w={196} h={92} />
        </column>
        <row left={0} right={0} bottom={20} gap={24} justify="center">
            <use of="ui://公用0组件/按钮_公用_蓝" name="btn_rank" title="查看战报" w={220} />
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_ok" title="确定" w={220} />
        </row>
    </com>
);
