/** A player's place in a ranking, with what he has achieved. */
export function RankRow({ w, h }: { w: number; h: number }) {
    // The pages of 名次 change only the background; the number in text_index is a text of its own,
    // so a row needs both set. The name takes the width that is left: with w = 702, padding, gaps
    // and the number use 164, and 538 remain for the other four parts.
    return (
        <com
            w={w}
            h={h}
            bg="inset"
            opaque
            pages={{ 名次: ['其他', '1', '2', '3'] }}
            on={[
                ['名次=1', { bg: 'rank-1' }],
                ['名次=2', { bg: 'rank-2' }],
                ['名次=3', { bg: 'rank-3' }],
            ]}
            dir="row"
            pad={[0, 20, 0, 16]}
            gap={16}
            align="center"
        >
            <text name="text_index" size={32} outline align="center" w={64}>
                1
            </text>
            <use of="ui://公用0组件/组件_玩家头像_小" name="com_head" />
            <use of="ui://公用0组件/组件_阵营标志_微" name="com_force" />
            <text name="text_name" size={24} grow={1}>
                幸存者
            </text>
            <text name="text_kill" size={28} color="gold">
                0
            </text>
        </com>
    );
}
