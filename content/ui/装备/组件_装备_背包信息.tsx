// All about a piece that the player has, and the ways to make it better.
export default (
    <com w={660} bg="dialog" pages={{ 锻造: ['未开启', '开启', '强化'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="装备" self="stretch" />
        <column pad={[24, 32, 32, 32]} gap={18}>
            <row gap={20} align="center">
                <column gap={8} align="center">
                    <use of="ui://公用0组件/组件_公用_装备" name="com_item" />
                    <use of="ui://英雄新/组件_装备_星级" name="com_star" />
                </column>
                <column gap={8} grow={1}>
                    <text name="text_name" size={32} rich outline>
                        消防斧
                    </text>
                    <text name="text_hero" size={24}>
                        石守桥
                    </text>
                    <text name="text_set" size={24} color="gold">
                        夜巡
                    </text>
                </column>
            </row>
            <list name="list" item="ui://装备/组件_装备_词条" gap={4} h={476} push />
            <row gap={16} justify="center" when="锻造=开启|强化">
                <use of="ui://公用0组件/按钮_公用_蓝" name="btn_refine" title="洗炼" w={180} h={88} />
                <use
                    of="ui://公用0组件/按钮_公用_蓝"
                    name="btn_strengthen"
                    title="强化"
                    w={180}
                    h={88}
                    on={[['锻造=开启', { grayed: true }]]}
                />
                <use of="ui://公用0组件/按钮_公用_黄" name="btn_starUp" title="升星" w={180} h={88} />
            </row>
        </column>
    </com>
);
