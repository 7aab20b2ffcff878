export default (
    <com
        w={664}
        h={64}
        bg="inset"
        dir="row"
        pad={[0, 20, 0, 20]}
        gap={16}
        align="center"
        pages={{ 激活: ['是', '否'] }}
    >
        <text name="text_type" size={24} color="gold" on={[['激活=否', { color: 'dim' }]]}>
            3件
        </text>
        <text name="text_desc" size={24} grow={1} on={[['激活=否', { color: 'dim' }]]}>
            暴击+4%
        </text>
    </com>
);
