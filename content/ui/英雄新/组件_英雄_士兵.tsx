const FIGURES = [
    ['text_attack', 'icon:broadsword'],
    ['text_defence', 'icon:shield'],
    ['text_army', 'icon:backup'],
] as const;

// One row of a hero's army: who they are, and how strong.
export default (
    <com w={388} h={100} bg="inset" dir="row" pad={[4, 8, 4, 8]} gap={8} align="center">
        <use of="ui://公用0组件/组件_公用_兵种头像框_小" name="com_soldier" />
        <column grow={1} gap={4}>
            <text name="title" size={24} color="gold">
                前军 步兵
            </text>
            <row justify="between">
                {FIGURES.map(([name, icon]) => (
                    <row gap={2} align="center" w={80}>
                        <image src={icon} w={18} h={18} tint="dim" />
                        <text name={name} size={24} w={60}>
                            1234
                        </text>
                    </row>
                ))}
            </row>
        </column>
    </com>
);
