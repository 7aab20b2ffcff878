// The events of a day.
export default (
    <com w={702} h={720} gap={10} pages={{ 季节: ['春', '夏', '秋', '冬'] }}>
        <row h={44} bg="title" pad={[0, 20, 0, 20]} gap={16} align="center" self="stretch">
            <text name="lb_date" size={24} color="gold">
                1月5日
            </text>
            <text name="lb_day" size={24} grow={1}>
                周一
            </text>
            <text name="lb_year" size={24} color="dim">
                第1年
            </text>
        </row>
        <list name="list" item="ui://日历/组件_日历_活动" gap={8} grow={1} self="stretch" />
    </com>
);
