// What a tactic adds at its level and its grade.
export default (
    <com w={646} h={250} bg="inset" pad={[14, 18, 12, 18]} gap={10}>
        <row gap={14} align="center">
            <text name="title" size={28} color="gold" grow={1}>
                闪电战术 LV.3
            </text>
            <text name="text_grade" size={24} rich>
                二阶
            </text>
        </row>
        {[
            ['被动属性', 'text_base'],
            ['满级属性', 'text_high'],
            ['克制属性', 'text_against'],
            ['进阶属性', 'text_active'],
        ].map(([label, name]) => (
            <row gap={14} align="center" h={38}>
                <text size={24} color="dim" w={100}>
                    {label!}
                </text>
                <text name={name!} size={24} grow={1}>
                    前军攻击+5%
                </text>
            </row>
        ))}
    </com>
);
