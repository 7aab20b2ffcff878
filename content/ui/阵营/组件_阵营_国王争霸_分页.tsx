/**
 * Lays three tabs side by side, 3 × 228 + 2 × 9 = 702. The place in this list numbers both button
 * and page: the first name goes with 按钮_阵营1, which picks 阵营=1. The names lie over the buttons and
 * let touches through.
 */
const TABS = ['文本_本阵营', '文本_阵营A', '文本_阵营B'];

// The own force, then the others. The selected one stays lit.
export default (
    <com w={702} h={64} pages={{ 阵营: ['1', '2', '3'] }} dir="row" gap={9}>
        {TABS.map((name, i) => (
            <box grow={1} h={64}>
                <use
                    of="ui://阵营/按钮_阵营_分页"
                    name={`按钮_阵营${i + 1}`}
                    left={0}
                    right={0}
                    top={0}
                    picks={`阵营=${i + 1}`}
                />
                <text name={name} size={24} align="center" outline left={0} right={0} top={14} touchable={false}>
                    青禾同盟
                </text>
            </box>
        ))}
    </com>
);
