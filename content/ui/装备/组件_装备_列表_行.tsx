import { Badge } from '../公用0组件/_button';

// A piece, who wears it, and what its next star adds.
export default (
    <com
        w={702}
        h={140}
        bg="inset"
        dir="row"
        pad={[0, 16, 0, 10]}
        gap={16}
        align="center"
        pages={{ 拥有: ['否', '是'], 红点: ['无', '有'] }}
    >
        <use of="ui://公用0组件/组件_公用_装备" name="com_equip" on={[['拥有=否', { alpha: 0.55 }]]} />
        <column grow={1} gap={8}>
            <row gap={12} align="center">
                <text name="text_name" size={24} rich outline>
                    消防斧
                </text>
                <use of="ui://英雄新/组件_装备_星级" name="com_star" when="拥有=是" />
            </row>
            <text name="text_hero" size={24} color="text">
                石守桥
            </text>
            <text name="text_attr" size={24} color="dim">
                下一星：前军攻击+2%
            </text>
        </column>
        <use of="ui://公用0组件/按钮_公用_蓝" name="btn_oper" title="锻造" w={140} h={88} />
        <Badge right={4} top={4} />
    </com>
);
