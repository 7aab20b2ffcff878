// A building and all its stars, whether the player has it or not.
export default (
    <com w={660} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" self="stretch" />
        <column pad={[20, 28, 32, 28]} gap={14}>
            <row gap={20} align="center">
                <box w={200} h={200}>
                    <image src="ui://公用皮肤/glow" at={[0, 40]} w={200} h={140} alpha={0.35} />
                    <loader name="icon" at={[6, 0]} w={188} h={188} />
                </box>
                <column grow={1} gap={10}>
                    <text name="text_type" size={24} color="gold">
                        工业建筑
                    </text>
                    <text name="text_desc" size={24} w={384} wrap lineGap={4}>
                        按斤收，按件卖。差价就是这座城的第一笔收入。
                    </text>
                </column>
            </row>
            <list name="list" item="ui://建筑系统/组件_建筑_图鉴_行" gap={8} h={562} />
        </column>
    </com>
);
