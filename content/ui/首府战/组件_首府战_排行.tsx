import { Ranking } from './_ranking';

/** Who fights best for the capital, of all forces. */
export default (
    <com w={702} h={700} gap={10} pages={{ 列表: ['有', '无'] }}>
        <row bg="title" h={48} pad={[0, 16, 0, 20]} align="center" self="stretch">
            <text size={24} color="gold" grow={1}>
                全服战功榜
            </text>
            <text name="text_time" size={22} align="right" w={360}>
                距离结束 00:30:00
            </text>
        </row>
        <Ranking />
    </com>
);
