import type { Element } from '#tools/ui/markup';

interface SlotOptions {
    w: number;
    pages?: Record<string, string[]>;
    /** The picture reaches to the frame; things keep clear of it. */
    fills?: boolean;
    children?: Element | Element[];
}

/** Goods of all kinds look alike: a frame in the colour of their quality, their picture, the mark of a fragment, and how many. */
export function Slot({ w, pages, fills, children }: SlotOptions) {
    const edge = fills ? 3 : w * 0.09;
    const size = w - 2 * edge;
    return (
        <com w={w} h={w} pages={pages}>
            <loader name="icon_quality" src="ui://公用皮肤/q-empty" fit="stretch" at={[0, 0]} w={w} h={w} />
            <loader name="icon" at={[edge, edge]} w={size} h={size} />
            <loader name="icon_fragment" at={[0, 0]} w={w} h={w} />
            <use of="ui://公用节点/节点" name="节点_品质特效" at={[0, 0]} />
            {children}
            <text name="text_num" size={24} rich outline align="right" left={8} right={7} bottom={3} />
        </com>
    );
}

export const SMALL = 92;
export const MIDDLE = 108;
export const BIG = 120;

/** A word pinned to the corner of a slot. */
export const Tag = ({
    bg,
    when,
    children,
}: {
    bg: 'tag-red' | 'tag-gold';
    when?: `${string}=${string}`;
    children: string;
}) => (
    <box bg={bg} at={[3, 3]} w={70} h={32} when={when}>
        <text size={24} at={[5, 0]}>
            {children}
        </text>
    </box>
);

/** What awakens a hero. */
export const AwakeSlot = ({ w }: { w: number }) => (
    <Slot w={w} fills>
        <Tag bg="tag-gold">觉醒</Tag>
    </Slot>
);

const HEAD_PAGES = { 神将: ['否', '是'], c_type: ['0', '1', '2', '3'], star: ['no', 'yes'] };

/** A hero: his head, his level, his job and his stars. */
export function HeroSlot({ w }: { w: number }) {
    const sign = w > 100 ? 26 : 24;
    return (
        <Slot w={w} pages={HEAD_PAGES} fills>
            <image src="ui://公用皮肤/select" at={[0, 0]} w={w} h={w} when="神将=是" />
            <use of="ui://公用节点/节点" name="节点_觉醒特效" at={[0, 0]} />
            <image
                src="ui://图标_职业/参谋"
                w={sign}
                h={sign}
                right={1}
                top={1}
                when="c_type=1|2|3"
                on={[
                    ['c_type=2', { src: 'ui://图标_职业/军事' }],
                    ['c_type=3', { src: 'ui://图标_职业/全能' }],
                ]}
            />
            <text name="text_level" size={24} outline at={[7, 2]} />
            <use of="ui://公用0组件/组件_星级_小" name="star" at={[(w - 90) / 2, w - 24]} when="star=yes" />
        </Slot>
    );
}
