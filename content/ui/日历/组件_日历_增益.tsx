// What favours the force now, and what will next.
const Buffs = ({ list, title, time, words }: { list: string; title: string; time: string; words: string }) => (
    <column w={346} bg="panel" gap={4} pad={[8, 4, 8, 4]} align="center">
        <text size={24} color="gold">
            {title}
        </text>
        <list name={list} item="ui://日历/组件_日历_增益_行" w={336} h={102} />
        <text name={time} size={24} rich align="center" self="stretch">
            {words}
        </text>
    </column>
);

export default (
    <com w={702} h={184} dir="row" justify="between">
        <Buffs list="list_cur" title="今日增益" time="text_endTime" words="剩余[color=#52a731]{time}[/color]" />
        <Buffs list="list_next" title="下一轮增益" time="text_startTime" words="[color=#ffd76e]{time}[/color]生效" />
    </com>
);
