// How long one can still enter the tournament, and the button that does.
export default (
    <com w={750} h={150} pages={{ 报名: ['未报名', '已报名'] }}>
        <text name="文本_倒计时" size={24} rich outline align="center" left={24} right={24} top={6}>
            报名截止：11:00:00
        </text>
        <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_报名" title="报名" at={[225, 48]} />
        <row right={24} top={76} gap={6} align="center" when="报名=已报名">
            <image src="icon:check-mark" w={28} h={28} tint="green" />
            <text size={24} color="green">
                已报名
            </text>
        </row>
    </com>
);
