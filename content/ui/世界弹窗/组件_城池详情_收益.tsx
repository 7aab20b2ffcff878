/** One kind of income from a city, and the way to where it arrives. */
export default (
    <com
        w={320}
        h={112}
        bg="inset"
        pages={{ c_type: ['税收', '占领', '时产', '工资'], 占领: ['否', '是'], 空: ['否', '是'] }}
    >
        <text
            size={24}
            color="amber"
            at={[16, 10]}
            w={190}
            when="空=否"
            on={[
                ['c_type=占领', { text: '占领入库钻石' }],
                ['c_type=时产', { text: '每小时钻石' }],
                ['c_type=工资', { text: '成员工资' }],
            ]}
        >
            每日税收
        </text>
        <box at={[0, 0]} w={0} h={0} when="空=否">
            <use of="ui://公用0组件/组件_消耗" name="com_item_1" at={[14, 40]} when="c_type=税收" />
            <use of="ui://公用0组件/组件_消耗" name="com_item_2" at={[14, 74]} when="c_type=税收" />
            <image src="ui://公用0/图标_钻石" at={[16, 50]} w={36} h={36} when="c_type=占领|时产|工资" />
            <text name="label_diamond" size={28} at={[62, 50]} w={130} when="c_type=占领|时产|工资">
                100
            </text>
            <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_goto" title="查看" at={[180, 34]} when="占领=是" />
        </box>
        <text size={24} color="dim" at={[16, 42]} w={288} align="center" when="空=是">
            暂无其他收入
        </text>
    </com>
);
