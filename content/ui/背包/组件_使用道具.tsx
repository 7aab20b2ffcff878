import { UseSome } from './_useSome';

// Uses some of one kind of items.
export default (
    <com w={660} bg="dialog" pages={{ 使用: ['可', '不可'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="使用道具" self="stretch" />
        <column pad={[28, 32, 32, 32]} gap={22}>
            <row gap={20} align="center">
                <use of="ui://公用0组件/组件_公用_物品" name="com_pub_item" />
                <column gap={8} grow={1}>
                    <text name="text_name" size={32} outline>
                        罐头
                    </text>
                    <text name="text_gain" size={24} color="gold" wrap self="stretch">
                        食物 +100K
                    </text>
                </column>
            </row>
            <UseSome />
        </column>
    </com>
);
