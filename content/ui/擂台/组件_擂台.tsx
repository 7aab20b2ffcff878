// The rings of the evening, and how many tries the player has.
export default (
    <com
        w={750}
        h={1334}
        bg="page"
        pages={{ 手机: ['竖', '横'], 状态: ['预告', '进行中', '已结束'], 剩余次数: ['有', '无'] }}
        on={[['手机=横', { w: 1462, h: 690 }]]}
    >
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="擂台" self="stretch" />
        <column grow={1} self="stretch" pad={[16, 24, 20, 24]} gap={12}>
            <row bg="inset" pad={[12, 12, 12, 22]} gap={12} align="center" self="stretch">
                <column grow={1} gap={8}>
                    <text name="文本_开始倒计时" size={28} rich self="stretch" when="状态=预告">
                        {'距开打 [color=#ffd76e]{time}[/color]'}
                    </text>
                    <text name="文本_倒计时" size={28} rich self="stretch" when="状态=进行中">
                        {'距结束 [color=#ffd76e]{time}[/color]'}
                    </text>
                    <text size={28} color="dim" self="stretch" when="状态=已结束">
                        今晚的比赛结束了
                    </text>
                    <text
                        name="文本_次数"
                        size={24}
                        rich
                        color="green"
                        self="stretch"
                        on={[['剩余次数=无', { color: 'red' }]]}
                    >
                        {'挑战次数 {cur}/{max}'}
                    </text>
                    <text name="文本_恢复倒计时" size={24} rich color="dim" self="stretch" when="状态=进行中">
                        {'{time}后恢复1次'}
                    </text>
                </column>
                <use of="ui://公用0组件/按钮_加" name="按钮_加" w={88} h={88} when="状态=进行中" />
                <use of="ui://公用0组件/按钮_公用_蓝_小" name="按钮_战报" title="战报" w={120} />
                <use of="ui://公用0组件/按钮_说明" name="按钮_说明" w={64} h={64} />
            </row>
            <text size={24} color="dim" align="center" self="stretch" when="状态=预告">
                哪座是黑马擂台？开打前猜一猜，每人一次
            </text>
            <list
                name="list"
                item="ui://擂台/组件_擂台_行"
                dir="wrap"
                gap={10}
                columnGap={10}
                grow={1}
                self="stretch"
            />
        </column>
    </com>
);
