/** An item that takes some time off, or its price for whoever has none. */
export default (
    <com
        w={612}
        h={128}
        bg="inset"
        dir="row"
        pad={[0, 16, 0, 16]}
        gap={16}
        align="center"
        pages={{ 拥有: ['否', '是'] }}
    >
        <use of="ui://公用0组件/组件_公用_道具_小" name="goods" />
        <column grow={1} gap={6}>
            <text name="文本_名字" size={24} self="stretch">
                5分钟加速
            </text>
            <text name="文本_数量" size={24} color="dim" self="stretch">
                拥有 3
            </text>
        </column>
        <use of="ui://公用0组件/按钮_公用_绿" name="按钮_使用" title="使用" when="拥有=是" />
        <use of="ui://公用0组件/按钮_公用_价格" name="按钮_购买" title="加速" when="拥有=否" />
    </com>
);
