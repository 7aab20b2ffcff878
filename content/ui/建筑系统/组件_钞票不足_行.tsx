export default (
    <com
        w={604}
        h={112}
        bg="inset"
        dir="row"
        pad={[0, 18, 0, 10]}
        gap={16}
        align="center"
        pages={{ 文本: ['使用', '前往'] }}
    >
        <use of="ui://公用0组件/组件_公用_物品_小" name="com_item" />
        <column grow={1} gap={8}>
            <row gap={10} align="center">
                <text name="text_name" size={24}>
                    一捆钞票
                </text>
                <text name="text_need" size={24} color="gold" when="文本=使用">
                    x2
                </text>
            </row>
            <text name="text_had" size={24} color="dim">
                {'拥有 {had}'}
            </text>
        </column>
        <use of="ui://公用0组件/按钮_公用_黄_小" name="btn_ok" title="使用" on={[['文本=前往', { title: '前往' }]]} />
    </com>
);
