// A tactic and the one that it beats.
export default (
    <com
        w={604}
        h={100}
        bg="inset"
        dir="row"
        pad={[0, 18, 0, 14]}
        gap={14}
        align="center"
        pages={{ 自己: ['否', '是'] }}
    >
        <loader name="icon1" w={72} h={72} />
        <text name="text_name1" size={24} on={[['自己=是', { color: 'gold' }]]} grow={1}>
            闪电战术
        </text>
        <text size={24} color="amber">
            克制
        </text>
        <text name="text_name2" size={24} align="right" grow={1}>
            火力战术
        </text>
        <loader name="icon2" w={72} h={72} />
    </com>
);
