/**
 * Builds a tab bar from one list whose entries serve as page, button name and title, so renaming
 * one changes all three. Six tabs of 113 and five gaps of 4 take 698 of the 702 width.
 */
const PAGES = ['套装', '武器', '头盔', '装甲', '战靴', '载具'];

// Suits, and the five places for equipment.
export default (
    <com w={702} h={68} pages={{ c_page: PAGES }}>
        <row gap={4}>
            {PAGES.map((page) => (
                <use
                    of="ui://公用0组件/按钮_分页"
                    name={`按钮_${page}`}
                    title={page}
                    w={113}
                    h={64}
                    on={[[`c_page=${page}`, { pages: { 选中: '是' } }]]}
                />
            ))}
        </row>
        <image src="ui://公用皮肤/fill-gold" self="stretch" h={4} />
    </com>
);
