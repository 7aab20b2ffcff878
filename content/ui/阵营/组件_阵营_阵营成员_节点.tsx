import { RankRow } from '../公用0组件/_ranking';

// A member of the force: his post, the city that he governs, and whether he is there.
export default (
    <RankRow
        h={108}
        forceless
        place="text_rank"
        name="text_name"
        others="4"
        pages={{ 职务: ['有', '无'], 在线: ['是', '否'] }}
        below={
            <row gap={12} align="center" self="stretch">
                <text name="text_officer" size={24} color="amber" when="职务=有">
                    副总统
                </text>
                <text name="text_city" size={24} color="dim">
                    青石镇执政官
                </text>
                <text name="text_online" size={24} color="dim" on={[['在线=是', { color: 'green' }]]} grow={1}>
                    在线
                </text>
            </row>
        }
    >
        <text name="text_num" size={28} color="gold">
            128000
        </text>
    </RankRow>
);
