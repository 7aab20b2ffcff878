/** Who holds the city, and how the chosen ones compare. */
export default (
    <com w={612} h={124} bg="inset" pages={{ 胜算: ['未选', '占优', '相当', '不足', '不明'] }}>
        <column at={[16, 12]} w={580} h={100} gap={8} justify="center">
            <row gap={10} align="center" self="stretch">
                <image src="icon:guarded-tower" w={28} h={28} tint="red" />
                <text name="text_guards" size={24} grow={1}>
                    {'守军{number}队，实力{power}'}
                </text>
                <text name="text_players" size={24} color="amber" w={170} align="right">
                    另有玩家3队
                </text>
            </row>
            <row gap={10} align="center" self="stretch">
                <image src="icon:swords-emblem" w={28} h={28} tint="amber" />
                <text name="text_chosen" size={24} grow={1}>
                    {'已选{number}队，实力{power}'}
                </text>
                <text
                    name="text_chance"
                    size={24}
                    color="green"
                    w={170}
                    align="right"
                    on={[
                        ['胜算=相当|不明', { color: 'amber' }],
                        ['胜算=不足', { color: 'red' }],
                    ]}
                >
                    胜算很大
                </text>
            </row>
            <use
                of="ui://公用0组件/进度条_公用_绿"
                name="bar"
                title=""
                self="stretch"
                h={20}
                when="胜算=未选|占优|相当|不足"
            />
        </column>
    </com>
);
