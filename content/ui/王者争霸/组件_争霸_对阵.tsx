interface SideOptions {
    name: string;
    /** The page on which this side has won. */
    wins: string;
    top: number;
}

const Side = ({ name, wins, top }: SideOptions) => [
    <text
        name={name}
        size={24}
        at={[56, top]}
        w={210}
        on={[
            ['状态=攻胜|守胜', { color: 'dim' }],
            [`状态=${wins}`, { color: 'white' }],
        ]}
    >
        守塔的老周
    </text>,
    <image src="icon:laurel-crown" w={30} h={30} tint="gold" at={[16, top + 2]} when={`状态=${wins}`} />,
];

// A fight: who meets whom, and who has won. A tap plays it.
export default (
    <com w={347} h={112} bg="inset" pages={{ 状态: ['未开始', '攻胜', '守胜'] }}>
        {Side({ name: '文本_攻', wins: '攻胜', top: 14 })}
        {Side({ name: '文本_守', wins: '守胜', top: 62 })}
        <text size={24} color="dim" at={[14, 38]} when="状态=未开始">
            VS
        </text>
        <box bg="btn-round" at={[274, 26]} w={60} h={60} when="状态=攻胜|守胜">
            <image src="icon:play-button" w={34} h={34} at={[14, 12]} />
        </box>
        <image src="icon:hourglass" w={40} h={40} tint="dim" at={[286, 36]} when="状态=未开始" />
    </com>
);
