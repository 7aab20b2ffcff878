import { Income, Portrait } from './_parts';

// One of the player's buildings that earn money.
export default (
    <com w={660} bg="dialog" pages={{ 驻守: ['无', '有'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" self="stretch" />
        <column pad={[20, 28, 32, 28]} gap={16}>
            <row gap={20} align="center">
                <Portrait />
                <column grow={1} gap={12}>
                    <text name="text_level" size={28} color="white">
                        {'{level}级'}
                    </text>
                    <Income />
                    <text name="text_desc" size={24} w={344} wrap color="text" lineGap={4}>
                        按斤收，按件卖。差价就是这座城的第一笔收入。
                    </text>
                </column>
            </row>
            <list name="list" item="ui://建筑系统/组件_建筑_加成_行" gap={8} h={112} />
            <row gap={16} align="center" h={120}>
                <text size={24} color="dim" grow={1} when="驻守=无">
                    还没有英雄驻守
                </text>
                <list
                    name="list_hero"
                    item="ui://公用0组件/组件_公用_英雄头像框"
                    dir="row"
                    gap={10}
                    h={120}
                    grow={1}
                    when="驻守=有"
                />
                <use of="ui://公用0组件/按钮_公用_蓝" name="btn_garrison" title="驻守" w={186} />
            </row>
            <row gap={20} justify="center">
                <use of="ui://公用0组件/按钮_公用_蓝" name="btn_income" title="收益构成" w={186} />
                <use of="ui://公用0组件/按钮_公用_蓝" name="btn_star" title="升星" w={186} />
                <use of="ui://公用0组件/按钮_公用_黄" name="btn_level" title="升级" w={186} />
            </row>
        </column>
    </com>
);
