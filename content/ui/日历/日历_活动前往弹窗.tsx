import { Stage, STAGES } from './_stage';

// What an event is about, and the way there.
export default (
    <com w={660} bg="dialog" align="center" pages={{ 状态: STAGES, 类型: ['活动', '征收'], 今天: ['是', '否'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="活动详情" self="stretch" />
        <column pad={[20, 30, 32, 30]} gap={18} align="center">
            <row w={600} gap={18} align="center">
                <loader name="icon" w={104} h={104} fit="inside" />
                <column grow={1} gap={6}>
                    <text name="lb_title" size={32} color="gold" self="stretch">
                        钻石城争夺
                    </text>
                    <text name="lb_time" size={24} color="dim" self="stretch">
                        每天20:00-22:00
                    </text>
                </column>
                <Stage />
            </row>
            <column gap={18} align="center" when="类型=活动">
                <text name="lb_desc" size={24} wrap w={600}>
                    占领钻石城的阵营，每个整点都能收取钻石。
                </text>
                <use of="ui://公用0组件/组件_小标题" title="有机会获得" w={600} />
                <list name="list" item="ui://公用0组件/组件_公用_物品_名称_小" dir="row" gap={12} w={600} h={128} />
                <use
                    of="ui://公用0组件/按钮_公用_黄"
                    name="btn_goto"
                    title="前往"
                    on={[['今天=否', { grayed: true }]]}
                />
            </column>
            <use of="ui://日历/组件_征收" name="组件_征收" when="类型=征收" />
        </column>
    </com>
);
