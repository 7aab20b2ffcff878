import { SLOTS } from '../英雄新/_equip';

// A place for equipment, and what a hero wears there.
export default (
    <com
        w={132}
        h={132}
        pages={{
            穿戴: ['没装备', '有装备'],
            部位: Object.keys(SLOTS),
            套装品质: ['0', '1', '2', '3', '4', '5', '6'],
        }}
        opaque={false}
    >
        <image src="ui://公用皮肤/q-empty" at={[20, 0]} w={92} h={92} />
        {Object.entries(SLOTS).map(([place, icon]) => (
            <image src={icon} at={[43, 23]} w={46} h={46} alpha={0.28} when={`穿戴=没装备 & 部位=${place}`} />
        ))}
        <use of="ui://公用0组件/组件_公用_装备" name="com_pub_item" at={[20, 0]} scale={0.77} when="穿戴=有装备" />
        <use of="ui://英雄新/组件_装备_星级" name="com_star" at={[16, 72]} touchable={false} when="穿戴=有装备" />
        <text name="title" size={24} align="center" color="dim" at={[0, 98]} w={132} when="穿戴=没装备">
            武器
        </text>
        <text
            name="text_name"
            size={24}
            align="center"
            at={[-4, 98]}
            w={140}
            when="穿戴=有装备"
            on={[
                ['套装品质=1', { color: '绿' }],
                ['套装品质=2', { color: '蓝' }],
                ['套装品质=3', { color: '紫' }],
                ['套装品质=4', { color: '橙' }],
                ['套装品质=5|6', { color: '红' }],
            ]}
        >
            消防斧+3
        </text>
    </com>
);
