// Two fights of a group that begin at the same time.
export default (
    <com w={702} h={148} opaque={false}>
        <row at={[4, 0]} w={694} h={34} gap={10} align="center">
            <text name="文本_场次" size={24} color="gold">
                第1场
            </text>
            <text name="文本_时间" size={24} color="dim" grow={1}>
                19:30
            </text>
        </row>
        <use of="ui://王者争霸/组件_争霸_对阵" name="对阵_0" at={[0, 36]} />
        <use of="ui://王者争霸/组件_争霸_对阵" name="对阵_1" at={[355, 36]} />
    </com>
);
