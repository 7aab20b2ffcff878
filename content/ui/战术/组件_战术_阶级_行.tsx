// What one grade of a tactic adds.
export default (
    <com
        w={646}
        h={50}
        bg="inset"
        dir="row"
        pad={[0, 16, 0, 16]}
        gap={14}
        align="center"
        pages={{ 激活: ['否', '是'] }}
    >
        <text name="title" size={24} rich w={70}>
            一阶
        </text>
        <text name="text_desc" size={24} color="dim" on={[['激活=是', { color: 'green' }]]} grow={1}>
            前军暴击+5%
        </text>
    </com>
);
