/** As many as the world has. */
const CITIES = [0, 1, 2, 3, 4, 5, 6, 7, 8];

const City = ({ i }: { i: number }) => (
    <column w={194} h={236} bg="inset" pad={[8, 0, 12, 0]} gap={4} align="center">
        <use of="ui://日历/组件_钻石城" name={`diamondCity${i + 1}`} />
        <text name={`cityName${i}`} size={24} color="gold" align="center" self="stretch">
            首饰街
        </text>
        <use of="ui://公用0组件/按钮_公用_黄_小" name={`citybtn${i}`} title="前往" />
        <use of="ui://公用0组件/组件_红点" name={`red_${i + 1}`} right={6} top={6} />
    </column>
);

// The cities that yield diamonds, and the way to each.
export default (
    <com w={660} bg="dialog" align="center" pages={{ 手机: ['竖', '横'] }} on={[['手机=横', { w: 1096 }]]}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="钻石城" self="stretch" />
        <column pad={[20, 27, 32, 27]} gap={14} align="center">
            <text size={24} color="dim" wrap align="center" w={600} on={[['手机=横', { w: 1000 }]]}>
                占领之后，每个整点都有钻石可领。争夺时间是每天20点到22点。
            </text>
            <row w={606} gap={12} wrap on={[['手机=横', { w: 1018 }]]}>
                {CITIES.map((i) => (
                    <City i={i} />
                ))}
            </row>
        </column>
    </com>
);
