// A pack: what is in it, what that is worth, and its price.
export default (
    <com w={702} h={318} bg="panel" pages={{ 售罄: ['否', '是'], 限时: ['否', '是'] }}>
        <loader name="icon" at={[4, 4]} w={694} h={236} fit="cover" on={[['售罄=是', { alpha: 0.4 }]]} />
        <text name="文本_名称" size={32} color="gold" outline at={[24, 18]} w={420}>
            金库·入门礼包
        </text>
        <row at={[24, 62]} h={36} gap={8} align="center">
            <text size={24} outline>
                价值
            </text>
            <image src="ui://公用0/图标_钻石" w={32} h={32} />
            <text name="文本_价值" size={24} outline>
                1500
            </text>
        </row>
        <row bg="tag-red" right={4} top={16} h={44} pad={[0, 20, 0, 14]} align="center">
            <text name="文本_超值" size={28} outline>
                {'{ratio}%超值'}
            </text>
        </row>
        <row right={16} top={66} h={36} align="center" when="限时=是">
            <text name="文本_倒计时" size={24} rich outline>
                {'{time}后换新'}
            </text>
        </row>
        <row left={20} right={20} bottom={16} h={164} gap={14} align="end">
            <list name="列表_奖励" item="ui://公用0组件/组件_公用_物品_名称" dir="row" gap={6} grow={1} h={160} />
            <use of="ui://公用0组件/按钮_公用_黄" name="按钮_购买" w={150} h={84} when="售罄=否" />
            <text size={28} color="dim" w={150} h={84} align="center" when="售罄=是">
                已售罄
            </text>
        </row>
    </com>
);
