/** A bubble that says which order of the force holds, and for how long. A tap beside it closes it. */
export default (
    <com w={750} h={1334} opaque pages={{ 类型: ['训练令', '攻城令', '守城令', '行政令', '建设令'] }}>
        <column name="n20" at={[200, 300]} w={330} bg="tip" pad={[16, 22, 18, 22]} gap={8}>
            <text
                size={24}
                color="gold"
                self="stretch"
                on={[
                    ['类型=攻城令', { text: '攻城令' }],
                    ['类型=守城令', { text: '守城令' }],
                    ['类型=行政令', { text: '行政令' }],
                    ['类型=建设令', { text: '建设令' }],
                ]}
            >
                训练令
            </text>
            <text
                size={24}
                wrap
                self="stretch"
                h={56}
                on={[
                    ['类型=攻城令', { text: '进攻该城的成员获得更多战功' }],
                    ['类型=守城令', { text: '防守该城的成员获得更多战功' }],
                    ['类型=行政令', { text: '建设各城都获得更多建设值' }],
                    ['类型=建设令', { text: '建设该城获得更多建设值' }],
                ]}
            >
                全阵营训练士兵的时间减半
            </text>
            <text name="text_time" size={24} color="amber" self="stretch">
                {'剩余{time}分钟'}
            </text>
        </column>
    </com>
);
