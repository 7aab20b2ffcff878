import { Ranking } from '../公用0组件/_ranking';

/** Who fights best for the capital, of all forces. */
export default (
    <com w={702} h={700} gap={10} pages={{ 手机: ['竖', '横'], 列表: ['有', '无'] }}>
        <row bg="title" h={48} pad={[0, 16, 0, 20]} align="center" self="stretch">
            <text size={24} color="gold" grow={1}>
                全服歼敌榜
            </text>
            <text name="text_time" size={24} align="right" w={360}>
                距离结束 00:30:00
            </text>
        </row>
        <Ranking row="ui://首府战/组件_首府战_排行_行" none="还没有人上榜" />
    </com>
);
