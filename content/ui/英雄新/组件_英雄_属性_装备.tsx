import { Badge } from '../公用0组件/_button';

// One of the five places for equipment.
export default (
    <button
        w={132}
        h={162}
        pages={{
            装备: ['无', '有'],
            可装备: ['否', '是'],
            套装: ['否', '是'],
            套装品质: ['0', '1', '2', '3', '4', '5', '6'],
            红点: ['无', '有'],
        }}
    >
        <image src="ui://公用皮肤/q-empty" at={[6, 0]} w={120} h={120} />
        <loader name="icon" at={[36, 26]} w={60} h={60} alpha={0.28} when="装备=无" />
        <image src="ui://公用0组件/符号_加" at={[44, 34]} w={44} h={44} tint="gold" when="装备=无 & 可装备=是" />
        <use of="ui://公用0组件/组件_公用_装备" name="com_equip" at={[6, 0]} touchable={false} when="装备=有" />
        <use of="ui://英雄新/组件_装备_星级" name="com_star" at={[16, 98]} when="装备=有" />
        <box bg="tag-gold" at={[8, 4]} w={44} h={26} when="装备=有 & 套装=是">
            <text size={24} at={[8, 1]}>
                套
            </text>
        </box>
        <text name="文本_名字" size={24} rich align="center" at={[-2, 126]} w={136}>
            武器
        </text>
        <Badge right={2} top={-6} />
    </button>
);
