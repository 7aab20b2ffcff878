import { WaitingHeroes } from './_parts';

// Who stays in a building.
export default (
    <com w={660} h={900} bg="dialog" pages={{ 英雄: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="驻守" self="stretch" />
        <column pad={[20, 28, 32, 28]} gap={14} grow={1}>
            <row bg="title" h={48} pad={[0, 20, 0, 20]} align="center">
                <text name="text_num" size={24} color="gold">
                    {'驻守英雄 {had}/{max}'}
                </text>
            </row>
            <list name="list_garrison" item="ui://建筑系统/组件_英雄驻守_英雄" dir="row" gap={10} h={158} />
            <row bg="title" h={48} pad={[0, 20, 0, 20]} align="center">
                <text size={24} color="gold">
                    待命英雄
                </text>
            </row>
            <WaitingHeroes />
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_ok" title="确定" w={260} self="center" />
        </column>
    </com>
);
