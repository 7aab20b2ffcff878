/** One kind of box, and how many the player has. */
export default (
    <com w={134} h={158} pages={{ 选中: ['否', '是'], 数量: ['无', '有'] }} opaque>
        <box bg="inset" at={[0, 0]} w={134} h={158} on={[['选中=是', { bg: 'inset-lit' }]]} />
        <loader name="icon" at={[21, 4]} w={92} h={92} alpha={0.7} on={[['数量=有', { alpha: 1 }]]} />
        <text name="文本_名字" size={24} outline align="center" at={[2, 94]} w={130}>
            破旧宝箱
        </text>
        <text
            name="文本_数量"
            size={24}
            color="dim"
            align="center"
            at={[2, 122]}
            w={130}
            on={[['数量=有', { color: 'gold' }]]}
        >
            X2
        </text>
    </com>
);
