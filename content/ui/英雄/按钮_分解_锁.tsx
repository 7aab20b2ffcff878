// Locks fragments, or sets them free.
export default (
    <button w={162} h={88} pages={{ 锁: ['否', '是'] }} dir="row" gap={8} justify="center" align="center">
        <image src="ui://公用0组件/符号_锁" w={34} h={34} tint="dim" on={[['锁=是', { tint: 'gold' }]]} />
        <text size={24} color="dim" when="锁=否">
            锁定
        </text>
        <text size={24} color="gold" when="锁=是">
            已锁定
        </text>
    </button>
);
