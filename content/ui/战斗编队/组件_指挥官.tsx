/** Who leads the team, in his light; a tap on the cross takes him down. */
export default (
    <com w={210} h={284} pages={{ 空: ['是', '否'] }}>
        <image src="ui://公用皮肤/glow" at={[-50, -30]} w={310} h={340} alpha={0.55} when="空=否" touchable={false} />
        <box bg="inset" at={[4, 0]} w={202} h={284} when="空=是" justify="center" align="center" gap={14}>
            <image src="icon:character" w={120} h={120} alpha={0.28} />
            <text size={24} color="dim">
                虚位以待
            </text>
        </box>
        <use of="ui://公用0组件/组件_英雄卡牌" name="com_item_hero" at={[4, 0]} scale={1.2} when="空=否" />
        <use of="ui://战斗编队/按钮_删除" name="按钮_删除" at={[142, -26]} when="空=否" />
    </com>
);
