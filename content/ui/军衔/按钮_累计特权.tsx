// Leads to all that the player's privileges add up to.
export default (
    <button w={180} h={48} bg="pill" dir="row" gap={8} justify="center" align="center">
        <text size={24} color="gold">
            累计特权
        </text>
        <image src="ui://公用0组件/符号_右" w={22} h={22} tint="gold" />
    </button>
);
