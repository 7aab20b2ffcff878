// Where there is what awakens a hero.
export default (
    <com w={620} bg="dialog" pages={{ 使用按钮: ['无', '有'], 途径: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="获取途径" self="stretch" />
        <column pad={[24, 28, 32, 28]} gap={18} align="center">
            <use of="ui://公用0组件/组件_公用_物品" name="com_item" />
            <text name="text_name" size={28}>
                石守桥
            </text>
            <list name="list" item="ui://公用1/组件_物品信息_途径" gap={8} w={564} h={152} when="途径=有" />
            <text name="text_tips" size={24} color="dim" when="途径=无">
                活动暂未开启
            </text>
            <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_使用" title="使用" when="使用按钮=有" />
        </column>
    </com>
);
