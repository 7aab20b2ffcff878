// "Only 6 yuan more, and 10000 diamonds are yours."
export default (
    <com w={640} h={180} opaque={false} pages={{ 数字位: ['1', '2', '3'], c1: ['首充', '再充'] }} align="start" gap={4}>
        <row gap={10} align="end">
            <text size={36} outline when="c1=首充">
                首充
            </text>
            <text size={36} outline when="c1=再充">
                再充
            </text>
            <text name="money_imgfont" size={44} color="gold" outline on={[['数字位=3', { size: 36 }]]}>
                6
            </text>
            <text size={36} outline>
                元
            </text>
        </row>
        <row gap={10} align="end">
            <text name="reward_imgfont" size={44} color="red" outline>
                10000+
            </text>
            <text size={36} outline>
                钻石
            </text>
        </row>
    </com>
);
