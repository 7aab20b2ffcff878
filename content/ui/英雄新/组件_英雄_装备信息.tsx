// The equipment for one place of a hero: what there is, and all about the chosen piece.
export default (
    <com
        w={702}
        bg="dialog"
        pages={{
            选中: ['否', '是'],
            锻造: ['未开启', '开启', '强化'],
            可升星: ['是', '否'],
            按钮: ['穿戴', '卸下'],
        }}
    >
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="装备" self="stretch" />
        <column pad={[18, 24, 30, 24]} gap={16}>
            <list name="list" item="ui://装备/组件_装备_项" dir="row" gap={10} h={162} self="stretch" />
            <column gap={16} when="选中=是">
                <row gap={20} align="center">
                    <use of="ui://公用0组件/组件_公用_物品" name="com_pub_item" />
                    <column gap={8} grow={1}>
                        <text name="text_name" size={32} rich outline>
                            消防斧
                        </text>
                        <row gap={10}>
                            <text size={24} color="dim">
                                穿戴
                            </text>
                            <text name="text_hero" size={24}>
                                石守桥
                            </text>
                            <text name="text_set" size={24} color="gold">
                                夜巡
                            </text>
                        </row>
                    </column>
                    <use
                        of="ui://公用0组件/按钮_公用_黄"
                        name="btn_oper"
                        title="穿戴"
                        h={88}
                        on={[['按钮=卸下', { title: '卸下' }]]}
                    />
                </row>
                <list name="com_equip_attr" item="ui://装备/组件_装备_词条" gap={4} h={432} self="stretch" />
                <row gap={16} justify="center" when="锻造=开启|强化">
                    <use
                        of="ui://公用0组件/按钮_公用_蓝"
                        name="btn_strengthen"
                        title="强化"
                        w={200}
                        h={88}
                        on={[['锻造=开启', { grayed: true }]]}
                    />
                    <use
                        of="ui://公用0组件/按钮_公用_蓝"
                        name="btn_starUp"
                        title="升星"
                        w={200}
                        h={88}
                        on={[['可升星=否', { grayed: true }]]}
                    />
                </row>
            </column>
        </column>
    </com>
);
