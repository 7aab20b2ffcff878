/** Whose march it is, in the colour of his force; one's own stand out. */
export default (
    <com w={150} h={30} pages={{ 阵营: ['1', '2', '3'], 自己: ['否', '是'] }}>
        <box bg="pill" left={0} right={0} top={0} bottom={0} when="自己=是" />
        <text
            name="text_name"
            size={20}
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
    </com>
);
