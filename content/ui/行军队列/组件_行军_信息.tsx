/** Whose march it is, in the colour of his force; one's own stand out. */
export default (
    <com w={150} h={30} pages={{ 阵营: ['1', '2', '3'], 自己: ['否', '是'], 同行: ['无', '有'] }}>
        <box bg="pill" left={0} right={0} top={0} bottom={0} when="自己=是" />
        <text
            name="text_name"
            size={24}
            outline
            align="center"
            left={4}
            right={4}
            top={2}
            color="green"
            on={[
                ['阵营=2', { color: 'blue' }],
                ['阵营=3', { color: 'red' }],
            ]}
        >
            夜里的人
        </text>
        <box bg="tag-red" at={[45, -40]} w={60} h={38} when="同行=有">
            <text name="text_company" size={28} outline align="center" left={0} right={0} top={0}>
                ×6
            </text>
        </box>
    </com>
);
