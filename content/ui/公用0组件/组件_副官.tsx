/** The second general of one row of soldiers. */
export default (
    <com w={92} h={92} pages={{ 空: ['是', '否'] }}>
        <box bg="inset-dim" at={[0, 0]} w={92} h={92} when="空=是" justify="center" align="center" gap={2}>
            <image src="icon:character" w={44} h={44} alpha={0.35} />
            <text size={24} color="dim">
                无副将
            </text>
        </box>
        <use of="ui://公用0组件/组件_公用_英雄头像框_小" name="com_item_hero" at={[0, 0]} when="空=否" />
    </com>
);
