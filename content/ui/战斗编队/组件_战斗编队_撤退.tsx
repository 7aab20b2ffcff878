/** Ways out of a battle: back to an own city, or on to one of the enemy's. */
export default (
    <com w={680} bg="dialog" pages={{ 类型: ['撤退', '突击'] }}>
        <use
            of="ui://公用0组件/组件_弹窗框"
            name="com_pub_layer"
            title="撤退"
            self="stretch"
            on={[['类型=突击', { title: '突击' }]]}
        />
        <column pad={[18, 24, 26, 24]} gap={14} align="center">
            <text name="文本_损失" size={24} color="dim" rich when="类型=撤退">
                {'撤退会损失 [color=#f0705c]{range}[/color] 的兵力'}
            </text>
            <text size={24} color="dim" when="类型=突击">
                离开眼前的战斗，直扑相邻的敌城
            </text>
            <list name="list" item="ui://战斗编队/组件_撤退_城池" gap={8} h={692} self="stretch" push />
            <use
                of="ui://公用0组件/按钮_公用_黄"
                name="按钮_确定"
                title="撤退"
                w={240}
                on={[['类型=突击', { title: '突击' }]]}
            />
        </column>
    </com>
);
