// A force that can be joined: its flag hangs lower and in full light when it is chosen.
export default (
    <button w={216} h={560} pages={{ 选中: ['否', '是'], 推荐: ['否', '是'] }}>
        <loader
            name="icon"
            src="ui://创建角色/旗_1"
            at={[2, 0]}
            w={212}
            h={500}
            fit="natural"
            tint="dim"
            on={[['选中=是', { at: [2, 44], tint: 'white' }]]}
        />
        <box bg="btn-red" at={[48, 8]} w={120} h={44} justify="center" align="center" when="推荐=是">
            <text size={24} outline>
                推荐
            </text>
        </box>
    </button>
);
