/** Which march teams go to a city, or against it. */
export default (
    <com w={660} bg="dialog" pages={{ 状态: ['前往', '占领'], 列表: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" self="stretch" />
        <column pad={[16, 24, 22, 24]} gap={14}>
            <use of="ui://世界弹窗/组件_前往城市_守军" name="com_garrison" when="状态=占领" />
            <row gap={12} self="stretch" when="状态=占领">
                <text name="文本_要求" size={24} color="dim" rich grow={1}>
                    {'出征英雄需达到 [color=#ffd76e]{level}[/color] 级'}
                </text>
                <text name="text_reserve" size={24} color="amber" w={300} align="right">
                    石守桥更强，还没编队
                </text>
            </row>
            <list name="list" item="ui://世界弹窗/组件_前往城市_英雄" gap={8} h={652} push when="列表=有" />
            <box h={280} justify="center" align="center" when="列表=无">
                <use of="ui://公用0组件/组件_空状态" title="请您先编组部队" />
            </box>
            <use of="ui://世界弹窗/组件_前往城市_前往" name="goto" when="状态=前往" />
            <use of="ui://世界弹窗/组件_前往城市_占领" name="occupy" when="状态=占领" />
        </column>
    </com>
);
