/** What a selected building is, over its roof. */
export default (
    <com w={0} h={0} pages={{ 增益数量: ['0', '1', '2'], 品质: ['3', '4', '5'] }}>
        <column at={[-150, -150]} w={300} bg="tip" pad={[12, 14, 12, 14]} gap={6} align="center">
            <text
                name="文本_标题"
                rich
                size={24}
                w={272}
                align="center"
                color="紫"
                on={[
                    ['品质=4', { color: '橙' }],
                    ['品质=5', { color: '红' }],
                ]}
            >
                {'{name} Lv.{lv}'}
            </text>
            <use of="ui://公用0组件/组件_星级_建筑" name="com_star" />
            <text name="文本_效果1" rich size={24} w={272} align="center" when="增益数量=1|2">
                收入：+10%
            </text>
            <text name="文本_效果2" rich size={24} w={272} align="center" when="增益数量=2">
                收入：+10%
            </text>
        </column>
    </com>
);
