// Before a hero's tactics begin anew: what comes back, and the price.
export default (
    <com w={660} bg="dialog" pages={{ 返还: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="重置战术" self="stretch" />
        <column pad={[22, 28, 30, 28]} gap={18} align="center">
            <text size={24} wrap lineGap={6} self="stretch">
                该英雄的所有战术恢复初始，升级和进阶的消耗全部返还。
            </text>
            <use of="ui://公用0组件/组件_小标题" title="返还" self="stretch" />
            <text size={24} color="dim" when="返还=无">
                该英雄没有培养过战术
            </text>
            <list
                name="list"
                item="ui://公用0组件/组件_公用_物品"
                dir="row"
                gap={14}
                h={120}
                self="stretch"
                when="返还=有"
            />
            <use of="ui://公用0组件/组件_小标题" title="消耗" self="stretch" when="返还=有" />
            <list
                name="list_consume"
                item="ui://英雄新/组件_英雄_消耗"
                dir="row"
                gap={10}
                w={136}
                h={126}
                when="返还=有"
            />
            <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_重置" title="重置" />
        </column>
    </com>
);
