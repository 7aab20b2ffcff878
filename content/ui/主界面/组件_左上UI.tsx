// The player and the server's clock.
export default (
    <com w={750} h={1334}>
        <box h={62} />
        <box w={250} h={92}>
            <use of="ui://主界面/按钮_玩家" name="按钮_玩家" at={[6, 0]} />
            <text name="文本_时间_imgfont" size={24} color="dim" at={[92, 57]} w={138}>
                13:20:17
            </text>
        </box>
        <use of="ui://公用节点/节点" name="node_order" at={[31, 184]} w={0} h={0} />
    </com>
);
