/** A hero who can join a team; `name` and `power` are what the screen calls his texts. */
export const Candidate = ({ name, power }: { name: string; power: string }) => (
    <com w={146} h={184} pages={{ 选中: ['否', '是'] }} opaque>
        <box bg="inset" at={[0, 0]} w={146} h={184} on={[['选中=是', { bg: 'inset-lit' }]]} />
        <use of="ui://公用0组件/组件_公用_英雄头像框" name="com_item_hero" at={[13, 10]} />
        <text name={name} size={24} outline align="center" at={[4, 130]} w={138}>
            石守桥
        </text>
        <text name={power} size={24} color="gold" align="center" at={[4, 155]} w={138}>
            12.8K
        </text>
        <image src="ui://公用皮肤/select" at={[-3, -3]} w={152} h={190} when="选中=是" />
    </com>
);

/** The place for a hero's tactic, and in words which one it is, or why there is none. */
export const Tactic = () => (
    <row gap={14} align="center" grow={1} h={92} self="stretch">
        <use of="ui://公用0组件/组件_战术" name="组件_战术" />
        <column gap={4} grow={1}>
            <text size={24}>战术</text>
            <text name="文本_战术" size={24} color="dim" self="stretch">
                上将军衔开放
            </text>
        </column>
    </row>
);
