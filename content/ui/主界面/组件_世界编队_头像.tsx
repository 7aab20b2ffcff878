/** The place of a march team: locked, free, or with the hero who leads it. */
export default (
    <com w={108} h={112} pages={{ 状态: ['未解锁', '有', '可上阵'] }} opaque={false}>
        <box bg="inset" at={[8, 0]} w={92} h={92} when="状态=未解锁|可上阵" />
        <image src="icon:padlock" at={[32, 24]} w={44} h={44} alpha={0.5} when="状态=未解锁" />
        <image src="ui://公用0组件/符号_加" at={[32, 24]} w={44} h={44} tint="amber" when="状态=可上阵" />
        <use of="ui://公用0组件/组件_公用_英雄头像框_小" name="com_item_hero" at={[8, 0]} when="状态=有" />
        <use of="ui://主界面/进度条_兵力" name="bar_hp" at={[6, 94]} when="状态=有" />
    </com>
);
