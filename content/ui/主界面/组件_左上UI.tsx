// The player and the server's clock, and which orders of his force hold.
export default (
    <com w={750} h={1334} pages={{ 手机: ['竖', '横'] }}>
        <use of="ui://主界面/按钮_玩家" name="按钮_玩家" at={[0, 0]} on={[['手机=横', { pages: { 手机: '横' } }]]} />
        <text
            name="文本_时间_imgfont"
            size={24}
            color="quiet"
            left={236}
            top={69}
            w={110}
            outline
            on={[['手机=横', { top: 42 }]]}
        >
            13:20:17
        </text>
        <use of="ui://公用节点/节点" name="node_order" at={[148, 292]} w={0} h={0} />
    </com>
);
