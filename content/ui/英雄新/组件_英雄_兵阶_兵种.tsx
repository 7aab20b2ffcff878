const FIGURES = [
    ['text_1', 'icon:broadsword', '攻击'],
    ['text_2', 'icon:shield', '防御'],
    ['text_3', 'icon:sprint', '速度'],
    ['text_4', 'icon:backup', '兵力'],
] as const;

// One kind of soldiers: their grade, what they can do, and the next grades.
export default (
    <com
        w={344}
        h={552}
        bg="panel"
        pages={{
            兵种: ['步兵', '骑兵', '射手', '战车'],
            满级: ['否', '是'],
            道具: ['足', '不足'],
            能量不足: ['否', '是'],
        }}
    >
        <column pad={[12, 14, 14, 14]} gap={10} grow={1}>
            <row gap={10} align="center" h={40}>
                <text name="title" size={28} color="gold" grow={1}>
                    步兵
                </text>
                <text name="文本_等级" size={24}>
                    LV.20
                </text>
            </row>
            <row gap={10} h={168}>
                <box w={152} h={168} bg="inset">
                    <image src="ui://公用皮肤/glow" at={[1, 20]} w={150} h={150} alpha={0.3} />
                    <use of="ui://公用节点/节点" name="com_solider_icon" at={[76, 132]} />
                    <use
                        of="ui://公用0组件/组件_公用_兵种头像框_小"
                        name="com_item_soldier"
                        at={[2, 2]}
                        scale={0.5}
                        pivot={[0, 0]}
                    />
                </box>
                <column grow={1} justify="between">
                    {FIGURES.map(([name, icon, label]) => (
                        <row gap={6} align="center" h={38}>
                            <image src={icon} w={24} h={24} tint="amber" />
                            <text size={24} color="dim" grow={1}>
                                {label}
                            </text>
                            <text name={name} size={24} align="right" w={66}>
                                1083
                            </text>
                        </row>
                    ))}
                </column>
            </row>
            <row gap={12} align="center" bg="inset" h={136} pad={[8, 12, 8, 10]}>
                <use of="ui://公用0组件/组件_公用_物品" name="com_item" />
                <column grow={1} gap={8}>
                    <text name="item_name" size={24} maxW={160}>
                        步兵徽章
                    </text>
                    <text name="item_amount" size={24} rich color="green" on={[['道具=不足', { color: 'red' }]]}>
                        {'{have}/{need}'}
                    </text>
                </column>
            </row>
            <row gap={8} align="center" justify="center" h={36}>
                <loader name="icon" src="ui://公用0/图标_电力" w={34} h={34} />
                <text name="power_amount" size={24} rich color="green" on={[['能量不足=是', { color: 'red' }]]}>
                    {'{have}/{need}'}
                </text>
            </row>
            <use of="ui://英雄新/按钮_兵阶_升级" name="按钮_升级" self="stretch" when="满级=否" />
            <text size={24} color="gold" align="center" self="stretch" when="满级=是">
                已达到军衔上限
            </text>
        </column>
    </com>
);
