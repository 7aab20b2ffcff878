/** An item that pulls the trigger for a while. */
export default (
    <com w={190} h={250} pages={{ 选中: ['否', '是'] }} opaque>
        <box bg="inset" at={[0, 0]} w={190} h={250} on={[['选中=是', { bg: 'inset-lit' }]]} />
        <loader name="icon" at={[35, 14]} w={120} h={120} />
        <text name="文本_名字" size={24} outline align="center" at={[6, 138]} w={178}>
            自动扳机
        </text>
        <text name="文本_数量" size={24} color="gold" outline align="center" at={[6, 168]} w={178}>
            X2
        </text>
        <text name="文本_时间" size={24} color="dim" align="center" at={[6, 198]} w={178}>
            10分钟
        </text>
        <use of="ui://公用0组件/按钮_加" name="按钮_加" right={-4} top={-4} scale={0.8} />
    </com>
);
