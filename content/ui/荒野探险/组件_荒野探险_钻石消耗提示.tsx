// Asks before a second hero goes along for diamonds.
export default (
    <com w={600} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="第二个座位" self="stretch" />
        <column pad={[32, 44, 32, 44]} gap={28} align="center">
            <text name="text_desc" size={24} w={500} wrap align="center">
                {'这次多带一名英雄需要{diamond}钻石。激活战令后，第二个座位免费。'}
            </text>
            <row gap={44}>
                <use of="ui://公用0组件/按钮_公用_蓝" name="btn_activate" title="激活战令" w={200} />
                <use of="ui://公用0组件/按钮_公用_黄" name="btn_ok" title="出发" w={200} />
            </row>
        </column>
    </com>
);
