// How long one can still enter the tournament, and the button that does.
export default (
    <com w={702} h={154} pages={{ 报名: ['未报名', '已报名'] }}>
        <column left={0} right={0} top={0} align="center">
            <row bg="pill" w={460} h={42} align="center">
                <text name="文本_倒计时" size={24} rich outline align="center" grow={1}>
                    报名截止：11:00:00
                </text>
            </row>
        </column>
        <column left={0} right={0} top={52} align="center">
            <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_报名" title="报名" />
        </column>
        <row right={0} top={76} gap={6} align="center" when="报名=已报名">
            <image src="icon:check-mark" w={28} h={28} tint="green" />
            <text size={24} color="green">
                已报名
            </text>
        </row>
    </com>
);
