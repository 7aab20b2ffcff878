import type { Skin } from '#tools/ui/markup';

const CARD = 160;
const CARDS = 3 * CARD + 8;
/** What stands beside three of them. */
const SIDE = 184;
/** In a wide window the three ways stand side by side, each with its words below the heroes. */
export const SIDEWAYS = '手机=横';
const WIDE = 500;
const HEAD = 52;

interface Way {
    n: 1 | 2 | 3;
    title: string;
    tag: Skin;
    /** What it is best for. */
    promise: string;
}

/** One way to recruit: whom it may bring, and the button with its price. */
export const WayToRecruit = ({ n, title, tag, promise }: Way) => (
    <box
        name={`way${n}`}
        bg="panel"
        grow={1}
        self="stretch"
        on={[[SIDEWAYS, { left: (3 - n) * (WIDE + 8), top: 0, bottom: 0, w: WIDE }]]}
    >
        <row align="center" gap={14} left={10} right={16} top={0} h={HEAD}>
            <box bg={tag} w={190} h={40}>
                <text size={28} outline at={[16, 0]}>
                    {title}
                </text>
            </box>
            <text size={24} color="dim" grow={1} when={n === 1 ? '手机=竖' : undefined}>
                {promise}
            </text>
            {n === 1 && <box grow={1} when={SIDEWAYS} />}
            {n === 1 && (
                <text name="text_count1" size={24} color="text" align="right">
                    {'今日剩余 {rest}/{max}'}
                </text>
            )}
        </row>
        <list
            name={`list${n}`}
            item="ui://英雄招募/组件_英雄_招募_卡"
            dir="row"
            gap={4}
            left={10}
            w={CARDS}
            top={HEAD}
            bottom={12}
            on={[[SIDEWAYS, { left: 6, bottom: 192 }]]}
        />
        <column
            gap={10}
            align="center"
            justify="center"
            right={10}
            w={SIDE}
            top={HEAD}
            bottom={12}
            on={[[SIDEWAYS, { right: 30, w: 440, top: undefined, h: 172 }]]}
        >
            <row gap={10} justify="center" align="center" self="stretch" wrap>
                <text name={`text_getCount${n}`} size={24} color="text" align="center" w={160}>
                    {'一次得到{getCount}份'}
                </text>
                <use of="ui://公用0组件/组件_消耗" name={`medals${n}`} />
            </row>
            <text
                name={`text_sure${n}`}
                size={24}
                color="text"
                align="center"
                w={140}
                rich
                wrap
                on={[[SIDEWAYS, { w: 400 }]]}
            >
                20次内必得[color=#e8913a]橙色英雄[/color]
            </text>
            <use of={`ui://英雄招募/按钮_招募_${n}`} name={`btn_${n}`} />
        </column>
    </box>
);

/** Draws once; what it costs stands below its caption. */
export const RecruitButton = ({ n, bg }: { n: 1 | 2 | 3; bg: Skin }) => (
    <button w={SIDE} h={92} bg={bg} pad={[6, 12, 10, 12]} gap={2} justify="center" align="center">
        <text size={28} outline align="center" self="stretch">
            招募
        </text>
        <use of="ui://公用0组件/组件_消耗" name={`组件_消耗${n}`} />
    </button>
);

export const cardWidth = CARD;
