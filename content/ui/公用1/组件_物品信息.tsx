// What some goods are, and where to get more of them.
export default (
    <com
        w={620}
        bg="dialog"
        pages={{
            数量: ['有', '无'],
            类型: ['默认', '英雄', '装备材料'],
            途径: ['有', '无'],
            概率: ['无', '有'],
            使用: ['不可', '可'],
        }}
    >
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="物品信息" self="stretch" />
        <column pad={[24, 28, 32, 28]} gap={18}>
            <row gap={20} align="center">
                <use of="ui://公用0组件/组件_公用_物品" name="com_pub_item" />
                <column gap={8} grow={1}>
                    <row gap={14} align="center">
                        <text name="text_name" size={32} outline>
                            罐头
                        </text>
                        <text name="text_quility" size={24} rich when="类型=英雄">
                            普通
                        </text>
                    </row>
                    <row gap={8} when="数量=有">
                        <text size={24} color="dim">
                            数量
                        </text>
                        <text name="text_num" size={24} rich>
                            12
                        </text>
                    </row>
                </column>
                <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_see" title="查看英雄" when="类型=英雄" />
                <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_showequip" title="查看装备" when="类型=装备材料" />
            </row>
            <text name="text_desc" size={24} wrap rich self="stretch">
                保质期印得清清楚楚，只是没人再敢看。
            </text>
            <column gap={10} self="stretch" when="概率=有">
                <use of="ui://公用0组件/组件_小标题" title="开启后随机获得一种" self="stretch" />
                <list name="list_chance" item="ui://公用1/组件_物品信息_概率" gap={6} h={324} push />
            </column>
            <column gap={10} self="stretch" when="途径=有">
                <use of="ui://公用0组件/组件_小标题" title="获取途径" self="stretch" />
                <list name="list_getway" item="ui://公用1/组件_物品信息_途径" gap={8} h={200} push />
            </column>
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_use" title="使用" w={260} self="center" when="使用=可" />
        </column>
    </com>
);
