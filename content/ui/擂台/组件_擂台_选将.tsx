// Who shall fight for a ring.
export default (
    <com w={660} h={1060} bg="dialog" pages={{ 擂主: ['无', '有'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="挑战" self="stretch" />
        <column pad={[16, 26, 12, 26]} gap={10}>
            <row gap={12} align="center" self="stretch" h={76}>
                <text name="文本_擂主" size={24} grow={1} wrap>
                    擂主：不吃香菜的掌柜
                </text>
                <list
                    name="list_owner"
                    item="ui://公用0组件/组件_公用_英雄头像框_小"
                    dir="row"
                    gap={8}
                    w={292}
                    h={92}
                    when="擂主=有"
                />
            </row>
            <row gap={24} self="stretch">
                <text name="文本_加成" size={24} rich grow={1}>
                    {'我方攻防加成 [color=#8fd16a]{num}[/color]'}
                </text>
                <text name="文本_奖池数量" size={24} rich>
                    {'奖池 [color=#ffd76e]{num}[/color]'}
                </text>
            </row>
        </column>
        <box h={2} bg="divider" self="stretch" />
        <column grow={1} pad={[14, 20, 10, 20]} gap={10}>
            <text name="文本_已选" size={24} rich self="stretch">
                {'已选择 [color=#ffd76e]{num}[/color]/{max}，点选的顺序就是出战顺序'}
            </text>
            <list
                name="list"
                item="ui://公用0组件/组件_候选英雄"
                dir="wrap"
                columns={4}
                gap={14}
                columnGap={22}
                grow={1}
                self="stretch"
            />
        </column>
        <row pad={[8, 26, 26, 26]} justify="center">
            <use of="ui://公用0组件/按钮_公用_黄" name="按钮_确定" title="开打" w={260} h={88} />
        </row>
    </com>
);
