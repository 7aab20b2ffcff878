/** As many as there are prizes. */
const SLOTS = 21;
const [SIZE, RADIUS, SLOT] = [686, 300, 76];

// A light runs around the prizes, and what was cast comes out.
export default (
    <com w={720} bg="dialog" pages={{ 手机: ['竖', '横'] }} on={[['手机=横', { w: 1130 }]]}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="末日铸宝" self="stretch" />
        <column
            pad={[12, 16, 24, 16]}
            gap={10}
            align="center"
            on={[['手机=横', { pad: [4, 16, 12, 16], align: 'start' }]]}
        >
            <text name="文本_时间" size={24} rich on={[['手机=横', { at: [780, 130], size: 24 }]]}>
                {'剩余[color=#ffd76e]{time}[/color]'}
            </text>
            <box w={SIZE} h={SIZE}>
                <loader src="ui://活动_末日铸宝/铸造台" at={[93, 93]} w={500} h={500} />
                <row at={[113, 464]} w={460} h={92} gap={20} justify="center" align="center">
                    <use of="ui://公用0组件/按钮_公用_蓝_小" name="按钮_查看" title="陨铁套装" />
                    <use of="ui://公用0组件/按钮_公用_蓝_小" name="按钮_概率" title="概率" />
                </row>
                {Array.from({ length: SLOTS }, (_, i) => {
                    const angle = (2 * Math.PI * i) / SLOTS;
                    const x = Math.round(SIZE / 2 + RADIUS * Math.sin(angle) - SLOT / 2);
                    const y = Math.round(SIZE / 2 - RADIUS * Math.cos(angle) - SLOT / 2);
                    return <use of="ui://活动_末日铸宝/组件_奖励" name={`组件_奖励${i + 1}`} at={[x, y]} />;
                })}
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
