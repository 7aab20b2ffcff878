/**
 * Builds a tab bar in which each entry names both a page and its button; only the shown title
 * swaps 微 for 徽. Five tabs of 137 and four gaps of 4 fill 701 of 702.
 */
const SLOTS = ['武器', '载具', '头盔', '装甲', '微章'];

// The five places for equipment.
export default (
    <com w={702} h={68} pages={{ 选中: SLOTS }}>
        <row gap={4}>
            {SLOTS.map((slot) => (
                <use
                    of="ui://公用0组件/按钮_分页"
                    name={`按钮_${slot}`}
                    title={slot.replace('微', '徽')}
                    w={137}
                    h={64}
                    on={[[`选中=${slot}`, { pages: { 选中: '是' } }]]}
                />
            ))}
        </row>
        <image src="ui://公用皮肤/fill-gold" self="stretch" h={4} />
    </com>
);
