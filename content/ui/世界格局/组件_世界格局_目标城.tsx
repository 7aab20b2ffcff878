/** One of the cities that the player's force strives for. */
export default (
    <com
        w={169}
        h={92}
        bg="inset"
        pages={{ 状态: ['未占领', '下一座', '已占领', '曾占领'] }}
        on={[['状态=下一座', { bg: 'inset-lit' }]]}
    >
        <text name="text_name" size={24} align="center" at={[6, 16]} w={157} on={[['状态=未占领', { color: 'dim' }]]}>
            麦河集
        </text>
        <text
            size={24}
            color="dim"
            align="center"
            at={[6, 50]}
            w={157}
            on={[
                ['状态=下一座', { color: 'gold', text: '下一座' }],
                ['状态=已占领', { color: 'green', text: '已占领' }],
                ['状态=曾占领', { text: '曾占领' }],
            ]}
        >
            未占领
        </text>
    </com>
);
