export default (
    <com w={604} h={72} bg="inset" dir="row" pad={[0, 20, 0, 20]} gap={14} align="center">
        <text name="文本_序号" size={24} color="dim" w={36}>
            1.
        </text>
        <image src="icon:upgrade" w={36} h={36} tint="green" />
        <text name="文本_属性" size={24} grow={1}>
            废品站收入+50%
        </text>
    </com>
);
