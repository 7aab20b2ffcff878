const ROUNDS = ['第1轮', '第2轮', '第3轮', '第4轮', '第5轮', '第6轮', '八强', '大厅'];

// The way between the rounds of the tournament and its hall.
export default (
    <com w={750} h={100} bg="bar-bottom" pages={{ 轮次: ROUNDS.map((_, i) => String(i)) }}>
        <row left={0} right={0} top={8} h={88} gap={1} justify="center">
            {ROUNDS.map((title, i) => (
                <use
                    of="ui://王者争霸/按钮_争霸_轮次"
                    name={`按钮_${i}`}
                    title={title}
                    on={[[`轮次=${i}`, { pages: { 选中: '是' } }]]}
                />
            ))}
        </row>
    </com>
);
