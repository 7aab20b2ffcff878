// Who goes into the corpse invasion.
export default (
    <com w={660} h={1046} bg="dialog" pages={{ 候选: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub" title="派出英雄" self="stretch" />
        <row pad={[16, 26, 8, 26]} align="center">
            <text name="文本_已选" size={24} rich grow={1}>
                {'已选择 [color=#ffd76e]{num}[/color]/{max}'}
            </text>
            <text size={24} color="dim">
                出征中的英雄也能参加
            </text>
        </row>
        <box h={2} bg="divider" self="stretch" />
        <column grow={1} pad={[14, 20, 10, 20]}>
            <list
                name="list"
                item="ui://公用0组件/组件_候选英雄"
                dir="wrap"
                columns={4}
                gap={14}
                columnGap={22}
                grow={1}
                when="候选=有"
            />
            <use of="ui://公用0组件/组件_空状态" name="组件_空状态" title="还没有英雄" self="center" when="候选=无" />
        </column>
        <row pad={[8, 26, 26, 26]} gap={24} justify="center">
            <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_最强" title="最强上阵" w={240} h={88} />
            <use of="ui://公用0组件/按钮_公用_黄" name="按钮_确定" title="出发" w={240} h={88} />
        </row>
    </com>
);
