import type { Element } from '#tools/ui/markup';

/** How long the chosen heroes march, and (inside) the button that sends them. */
export const March = ({ children }: { children: Element }) => (
    <com w={612} h={126} gap={14} align="center">
        <row gap={10} align="center">
            <text size={24} color="dim">
                行军时间
            </text>
            <text name="text_time" size={24} color="amber">
                00:00:00
            </text>
        </row>
        <row gap={24} justify="center">
            <use of="ui://公用0组件/按钮_公用_蓝" name="btn_choseAll" title="全选" w={220} />
            {children}
        </row>
    </com>
);
