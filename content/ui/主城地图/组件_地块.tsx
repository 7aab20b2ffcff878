/** A lot around its middle: a building, or what may be built. */
export default (
    <com w={0} h={0} pages={{ 放置: ['否', '是'], 解锁: ['是', '否'] }}>
        <use of="ui://主城地图/组件_地块_空" name="组件_解锁状态" at={[0, 0]} when="放置=否" keep />
        <use of="ui://主城地图/组件_地块_建筑" name="produceBuilding" at={[0, 0]} when="放置=是" keep />
        <box at={[62, 34]} w={84} h={30} when="放置=是" keep>
            <text
                name="lb_lv"
                size={24}
                color="text"
                alpha={0.7}
                outline
                at={[0, 0]}
                w={84}
                align="center"
                rotation={-26}
            >
                12
            </text>
        </box>
        <box name="点击区域" at={[-125, -160]} w={250} h={230} />
        <box name="位置_名字" at={[0, 44]} w={0} h={0} />
        <box name="位置_信息" at={[0, -200]} w={0} h={0} />
        <box name="位置_操作" at={[0, -20]} w={0} h={0} />
    </com>
);
