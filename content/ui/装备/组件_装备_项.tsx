import { Badge } from '../公用0组件/_button';

// One of the pieces to choose from.
export default (
    <button w={132} h={160} pages={{ 选中: ['否', '是'], 状态: ['无', '穿戴', '锻造中'], 红点: ['无', '有'] }}>
        <use of="ui://公用0组件/组件_公用_装备" name="com_equip" at={[6, 6]} touchable={false} />
        <image src="ui://公用皮肤/select" at={[6, 6]} w={120} h={120} when="选中=是" />
        <box bg="tag-gold" at={[8, 8]} w={44} h={26} when="状态=穿戴">
            <text size={24} at={[13, 1]}>
                穿
            </text>
        </box>
        <box bg="tag-red" at={[8, 8]} w={44} h={26} when="状态=锻造中">
            <text size={24} at={[13, 1]}>
                锻
            </text>
        </box>
        <use of="ui://英雄新/组件_装备_星级" name="com_star" at={[16, 134]} />
        <Badge right={0} top={0} />
    </button>
);
