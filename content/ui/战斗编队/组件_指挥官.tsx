/** Who leads the team; a tap on the cross takes him down. */
export default (
    <com w={150} h={150} pages={{ 空: ['是', '否'] }}>
        <box bg="inset" at={[6, 6]} w={138} h={138} />
        <image src="ui://公用0组件/符号_加" w={50} h={50} at={[50, 50]} tint="dim" when="空=是" />
        <use of="ui://公用0组件/组件_公用_英雄头像框" name="com_item_hero" at={[15, 15]} when="空=否" />
        <use of="ui://战斗编队/按钮_删除" name="按钮_删除" at={[88, -26]} when="空=否" />
    </com>
);
