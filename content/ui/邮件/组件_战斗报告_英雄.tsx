const Number = ({ name, color }: { name: string; color?: 'green' | 'red' | 'gold' }) => (
    <text name={name} size={24} color={color ?? 'text'} align="center" w={92} />
);

// What one hero has done.
export default (
    <com w={640} h={88} opaque={false} dir="row" gap={8} align="center">
        <use of="ui://公用0组件/组件_公用_英雄头像框_小" name="com_item_hero" />
        <column grow={1} gap={4}>
            <text name="text_name" size={24} self="stretch">
                石守桥
            </text>
            <text name="text_fallen" size={24} color="red" self="stretch">
                全军覆没
            </text>
        </column>
        <Number name="lb_1" />
        <Number name="lb_2" color="green" />
        <Number name="lb_3" color="red" />
        <Number name="lb_4" color="gold" />
    </com>
);
