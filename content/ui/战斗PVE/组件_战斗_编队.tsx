/** One of the player's heroes at the defence line. */
export default (
    <com w={138} h={132} opaque={false}>
        <use of="ui://公用0组件/组件_公用_英雄头像框_小" name="com_item_hero" at={[5, 4]} scale={0.94} />
        <text name="文本_等级" size={24} color="amber" outline align="center" at={[90, 10]} w={46}>
            42
        </text>
        <use of="ui://公用0组件/组件_战术_小" name="通用_战术" at={[92, 44]} scale={0.7} />
        <text name="文本_名字" size={24} outline align="center" at={[4, 88]} w={130}>
            石守桥
        </text>
        <use of="ui://战斗PVE/进度条_生命" name="组件_进度条" at={[6, 114]} />
    </com>
);
