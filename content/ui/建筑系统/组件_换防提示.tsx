// Asks before a hero leaves one building for another.
export default (
    <com w={600} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="换防" self="stretch" />
        <column pad={[28, 44, 32, 44]} gap={24} align="center">
            <row gap={20} align="center">
                <use of="ui://公用0组件/组件_公用_建筑碎片" name="com_from" touchable={false} />
                <image src="ui://公用0组件/符号_右" w={44} h={44} tint="amber" />
                <use of="ui://公用0组件/组件_公用_英雄头像框" name="hero" touchable={false} />
                <image src="ui://公用0组件/符号_右" w={44} h={44} tint="amber" />
                <use of="ui://公用0组件/组件_公用_建筑碎片" name="com_to" touchable={false} />
            </row>
            <text name="text_desc" size={24} w={500} wrap align="center">
                {'{hero}正守着{from}，要调来{to}吗？'}
            </text>
            <row gap={44}>
                <use of="ui://公用0组件/按钮_公用_蓝" name="btn_cancle" title="取消" w={200} />
                <use of="ui://公用0组件/按钮_公用_黄" name="btn_ok" title="确定" w={200} />
            </row>
        </column>
    </com>
);
