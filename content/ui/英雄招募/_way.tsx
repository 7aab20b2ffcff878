import type { Skin } from '#tools/ui/markup';

const CARD = { w: 150, h: 211 };
/** What stands beside three of them. */
const SIDE = 192;

interface Way {
    n: 1 | 2 | 3;
    title: string;
    tag: Skin;
    /** What it is best for. */
    promise: string;
}

/** One way to recruit: whom it may bring, and the button with its price. */
export const WayToRecruit = ({ n, title, tag, promise }: Way) => (
    <column name={`way${n}`} bg="panel" pad={[0, 16, 16, 16]} gap={12} grow={1}>
        <row align="center" gap={14} h={52}>
            <box bg={tag} w={190} h={40}>
                <text size={28} outline at={[16, 0]}>
                    {title}
                </text>
            </box>
            <text size={24} color="dim" grow={1}>
                {promise}
            </text>
            {n === 1 && (
                <text name="text_count1" size={24} color="text" align="right">
                    {'今日剩余 {rest}/{max}'}
                </text>
            )}
        </row>
        <row gap={12} align="center" grow={1}>
            <list
                name={`list${n}`}
                item="ui://英雄招募/组件_英雄_招募_卡"
                dir="row"
                gap={6}
                w={3 * CARD.w + 12}
                h={CARD.h}
            />
            <column gap={10} align="center" grow={1}>
                <text name={`text_getCount${n}`} size={24} color="text" align="center" w={SIDE}>
                    {'一次得到{getCount}份'}
                </text>
                <use of="ui://公用0组件/组件_消耗" name={`medals${n}`} />
                <text name={`text_sure${n}`} size={24} color="text" align="center" w={SIDE} rich>
                    20次内必得[color=#e8913a]橙色英雄[/color]
                </text>
                <use of={`ui://英雄招募/按钮_招募_${n}`} name={`btn_${n}`} />
            </column>
        </row>
    </column>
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

export const card = CARD;
