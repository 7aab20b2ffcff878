import { TEAM } from './_team';

/** The place of a march team: locked, free, or with the hero who leads it. */
export default (
    <com {...TEAM} pages={{ 状态: ['未解锁', '有', '可上阵'] }} opaque={false}>
        <image src="ui://公用皮肤/glass" at={[20, 17]} w={52} h={52} when="状态=可上阵" />
        <image src="ui://公用0组件/符号_加" at={[32, 29]} w={28} h={28} tint="text" when="状态=可上阵" />
        <image src="icon:padlock" at={[30, 27]} w={32} h={32} alpha={0.5} when="状态=未解锁" />
        <use
            of="ui://公用0组件/组件_公用_英雄头像框_小"
            name="com_item_hero"
            at={[0, -8]}
            scale={0.82}
            when="状态=有"
        />
        <use of="ui://主界面/进度条_兵力" name="bar_hp" at={[8, 78]} when="状态=有" />
    </com>
);
