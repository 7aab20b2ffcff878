const Skill = ({ at, h, children }: { at: 1 | 2; h: number; children: string }) => (
    <row gap={14} align="center">
        <use of="ui://公用0组件/组件_公用_技能框_小" name={`skill${at}`} scale={0.8} pivot={[0, 0]} />
        <column grow={1} gap={2}>
            <row gap={10}>
                <text size={24} color="dim">
                    {children}
                </text>
                <text name={`name${at}`} size={24} color="gold">
                    装甲部队
                </text>
            </row>
            <text name={`desc${at}`} size={24} wrap self="stretch" h={h}>
                受到攻击时35%几率减伤+15%，持续1回合
            </text>
        </column>
    </row>
);

// A kind of heroes.
export default (
    <com w={660} h={264} bg="inset" dir="row" pad={[16, 20, 12, 20]} gap={20} align="center">
        <column w={90} gap={8} align="center">
            <loader name="icon" src="ui://图标_职业/参谋" w={76} h={76} />
            <text name="title" size={28} color="gold">
                参谋
            </text>
        </column>
        <column grow={1} gap={12}>
            <Skill at={1} h={62}>
                前军副将
            </Skill>
            <Skill at={2} h={94}>
                后军副将
            </Skill>
        </column>
    </com>
);
