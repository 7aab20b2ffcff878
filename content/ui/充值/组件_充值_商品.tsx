// Diamonds with their price, or one of the cards.
export default (
    <com w={344} h={286} bg="panel" pages={{ 类型: ['钻石', '月卡', '永久卡'], 首充: ['否', '是'] }}>
        <loader src="ui://充值/月卡" left={3} right={3} top={3} bottom={87} fit="cover" when="类型=月卡" />
        <loader src="ui://充值/永久卡" left={3} right={3} top={3} bottom={87} fit="cover" when="类型=永久卡" />
        <text size={32} color="gold" outline at={[20, 18]} when="类型=月卡">
            月卡
        </text>
        <text size={32} color="gold" outline at={[20, 18]} when="类型=永久卡">
            永久卡
        </text>
        <text name="文本_卡进度" size={24} outline at={[20, 64]} w={170} when="类型=月卡|永久卡">
            未激活
        </text>
        <row
            left={16}
            right={16}
            bottom={14}
            h={68}
            bg="btn-blue"
            justify="center"
            align="center"
            when="类型=月卡|永久卡"
        >
            <text size={28} outline>
                查看
            </text>
        </row>

        <row left={0} right={0} top={12} h={40} gap={8} justify="center" align="center" when="类型=钻石">
            <text name="文本_数量" size={32} color="gold" outline>
                60
            </text>
            <text size={24} outline>
                钻石
            </text>
        </row>
        <loader name="icon" left={72} right={72} top={50} bottom={116} when="类型=钻石" />
        <text
            name="文本_赠送"
            size={24}
            rich
            align="center"
            color="dim"
            left={8}
            right={8}
            bottom={88}
            when="类型=钻石"
        >
            {'阵营每人得{min}~{max}钻石'}
        </text>
        <row left={16} right={16} bottom={14} h={68} bg="btn-gold" justify="center" align="center" when="类型=钻石">
            <text name="文本_金额" size={32} outline>
                ￥6
            </text>
        </row>
        <row bg="tag-red" left={2} top={52} h={36} pad={[0, 16, 0, 12]} align="center" when="首充=是">
            <text size={24} outline>
                首充双倍
            </text>
        </row>
    </com>
);
