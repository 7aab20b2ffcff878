/** One of the player's heroes in a city. */
export default (
    <com w={92} h={92}>
        <use of="ui://公用0组件/组件_公用_英雄头像框_小" name="com_item_hero" at={[0, 0]} />
        <use of="ui://公用1/公用_按钮_空" name="按钮_空" at={[0, 0]} w={92} h={92} />
    </com>
);
