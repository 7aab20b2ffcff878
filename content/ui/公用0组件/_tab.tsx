/*
 * Draws a tab's button on the background `off`, or on `on` with a white caption while 选中 is 是.
 * Selection, lock and badge are separate sets of pages, so any of them can be combined.
 */
import type { Skin } from '#tools/ui/markup';
import { Badge } from './_button';

/** A button that stands for a tab: selected, locked, with its badge. */
export function TabButton({ w, h, on, off }: { w: number; h: number; on: Skin; off: Skin }) {
    // `Badge` tests 红点=有 itself, so the button has to declare those pages.
    return (
        <button
            w={w}
            h={h}
            bg={off}
            on={[['选中=是', { bg: on }]]}
            pages={{ 选中: ['否', '是'], 未开启: ['否', '是'], 红点: ['无', '有'] }}
            dir="row"
            pad={[0, 10, 0, 10]}
            gap={4}
            justify="center"
            align="center"
        >
            <image src="ui://公用0组件/符号_锁" w={24} h={24} tint="dim" when="未开启=是" />
            <text name="title" size={24} grow={1} align="center" color="dim" on={[['选中=是', { color: 'white' }]]}>
                分页
            </text>
            <Badge right={-4} top={-6} />
        </button>
    );
}
