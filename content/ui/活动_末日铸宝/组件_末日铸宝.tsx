/** The prizes, clockwise around the anvil, beginning beside the middle of the upper side. */
const PLACES: [column: number, line: number][] = [
    ...[4, 5].map((x): [number, number] => [x, 0]),
    ...[0, 1, 2, 3, 4, 5].map((y): [number, number] => [6, y]),
    ...[5, 4, 3, 2, 1].map((x): [number, number] => [x, 5]),
    ...[5, 4, 3, 2, 1, 0].map((y): [number, number] => [0, y]),
    ...[1, 2].map((x): [number, number] => [x, 0]),
];
const [STEP, GOODS] = [98, 92];
const [WIDTH, HEIGHT] = [6 * STEP + GOODS, 5 * STEP + GOODS];

// A light runs around the prizes, and what was cast comes out.
export default (
    <com w={720} bg="dialog" pages={{ 手机: ['竖', '横'] }} on={[['手机=横', { w: 1130 }]]}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="末日铸宝" self="stretch" />
        <column
            pad={[12, 20, 24, 20]}
            gap={14}
            align="center"
            on={[['手机=横', { pad: [12, 20, 20, 20], align: 'start' }]]}
        >
            <text name="文本_时间" size={24} rich on={[['手机=横', { at: [780, 130], size: 24 }]]}>
                {'剩余[color=#ffd76e]{time}[/color]'}
            </text>
            <box w={WIDTH} h={HEIGHT}>
                <loader
                    src="ui://活动_末日铸宝/铸造台"
                    at={[STEP, STEP]}
                    w={WIDTH - 2 * STEP}
                    h={HEIGHT - 2 * STEP}
                    fit="cover"
                />
                <use of="ui://公用0组件/按钮_公用_蓝_小" name="按钮_概率" title="概率" at={[3 * STEP, 18]} w={GOODS} />
                <row at={[STEP, STEP + 12]} w={WIDTH - 2 * STEP - 12} justify="end">
                    <use of="ui://公用0组件/按钮_公用_蓝_小" name="按钮_查看" title="陨铁套装" />
                </row>
                {PLACES.map(([x, y], i) => (
                    <use of="ui://活动_末日铸宝/组件_奖励" name={`组件_奖励${i + 1}`} at={[x * STEP, y * STEP]} />
                ))}
            </box>
            <text name="文本_次数" size={24} rich on={[['手机=横', { at: [780, 180], size: 24 }]]}>
                {'本轮还能铸造[color=#ffd76e]{num}[/color]次'}
            </text>
            <row wrap gap={16} justify="center" align="center" on={[['手机=横', { at: [780, 250], w: 230, gap: 24 }]]}>
                <use of="ui://公用0组件/按钮_公用_价格" name="按钮_抽一次" title="铸造一次" w={210} />
                <use of="ui://公用0组件/按钮_公用_价格" name="按钮_抽十次" title="铸造十次" w={210} />
                <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_商店" title="铸宝商店" />
            </row>
        </column>
    </com>
);
