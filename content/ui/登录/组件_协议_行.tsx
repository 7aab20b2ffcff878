export default (
    <com w={606} opaque={false} pages={{ 类型: ['正文', '小标题'] }}>
        <text name="desc" size={24} w={606} wrap color="text" lineGap={4} on={[['类型=小标题', { color: 'gold' }]]}>
            正文
        </text>
    </com>
);
