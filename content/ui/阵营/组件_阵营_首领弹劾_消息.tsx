// What somebody has said to the impeachment.
export default (
    <com
        w={604}
        h={60}
        bg="inset"
        dir="row"
        pages={{ 投票: ['未投票', '同意', '反对'] }}
        pad={[0, 20, 0, 20]}
        gap={14}
        align="center"
    >
        <text name="text_desc" size={24} grow={1}>
            市长
        </text>
        <text size={24} color="dim" when="投票=未投票">
            尚未投票
        </text>
        <text size={24} color="red" when="投票=同意">
            同意
        </text>
        <text size={24} color="green" when="投票=反对">
            反对
        </text>
    </com>
);
