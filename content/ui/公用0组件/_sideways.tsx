import type { Address, Condition, Element, Elements } from '#tools/ui/markup';

/*
 * Phones held sideways show screens that have the pages 手机 in two halves. The right one is as wide as what stands on
 * an upright phone.
 */

const SIDEWAYS = '手机=横';
const PHONE = { 手机: ['竖', '横'] };
const WIDTH = 1400;
const RIGHT = 702;
const GAP = 24;
/** Two rows of a list, each as wide as a phone. */
const BOTH = 2 * RIGHT + 12;
const HEAD = 96;
const [TOP, BOTTOM] = [12, 16];
/** So high are tabs with pictures, with the room below them. */
const STRIP = 122 + TOP;

type Children = Element | (Children | false | undefined)[];
type Root = Omit<Elements['com'], 'children'> & { children: Children };

/** The outermost element of a full screen. */
export const Page = ({ pages, on = [], ...attributes }: Root) => (
    <com
        w={750}
        h={1334}
        bg="page"
        pages={{ ...PHONE, ...pages }}
        on={[[SIDEWAYS, { w: WIDTH, h: 690 }], ...on]}
        {...attributes}
    />
);

/** For a picture between the head and a `Body`: sideways it is at the top of the left half, or fills it but for `below`. */
export const onLeft = (below?: number): [[typeof SIDEWAYS, object]] => [
    [
        SIDEWAYS,
        {
            left: GAP,
            right: GAP + RIGHT + GAP,
            top: HEAD + TOP,
            // However high it is on upright phones.
            ...(below !== undefined && { bottom: BOTTOM + below, h: undefined }),
        },
    ],
];

/** A large picture behind all that a screen shows below its head. */
export const Behind = ({ src }: { src: `file:${string}` }) => (
    <loader src={src} left={0} right={0} top={HEAD} bottom={0} fit="cover" alpha={0.5} touchable={false} />
);

interface BodyOptions {
    gap?: number;
    /** So high is the picture above it. */
    below?: number;
    /** How the left half is arranged. */
    justify?: 'center' | 'between' | 'end';
    /** Only as high as what it holds: the picture above takes the room of a tall phone. */
    low?: boolean;
    children: Children;
}

/** What stands below the head of a screen: sideways all in it but one `RightHalf` or `TabPlace` is on the left. */
export const Body = ({ gap = 14, below = 0, justify, low, children }: BodyOptions) => (
    <column
        pad={[TOP, GAP, BOTTOM, GAP]}
        gap={gap}
        grow={low ? 0 : 1}
        self="stretch"
        on={[[SIDEWAYS, { pad: [TOP + below + (below && gap), GAP + RIGHT + GAP, BOTTOM, GAP], justify, grow: 1 }]]}
    >
        {children}
    </column>
);

interface HalfOptions {
    gap?: number;
    justify?: 'center' | 'end';
    low?: boolean;
    children: Children;
}

/** What is left of the height of an upright phone, unless it is `low`, and the right half on one held sideways. */
export const RightHalf = ({ gap = 14, justify = 'center', low, children }: HalfOptions) => (
    <column
        grow={low ? 0 : 1}
        self="stretch"
        gap={gap}
        on={[[SIDEWAYS, { right: GAP, top: TOP, bottom: BOTTOM, w: RIGHT, justify }]]}
    >
        {children}
    </column>
);

/** Where tabs are: sideways in the right half, but for those that have pages for that and take both. */
export const TabPlace = ({ low }: { low?: boolean }) => (
    <box
        name="节点_分页"
        self="stretch"
        grow={1}
        on={[[SIDEWAYS, { left: GAP, right: GAP, top: TOP + (low ? STRIP : 0), bottom: BOTTOM }]]}
    />
);

/** The outermost element of a tab in a low `TabPlace`: sideways it has the whole width. */
export const WideTab = ({ pages, on = [], ...attributes }: Root) => (
    <com
        w={RIGHT}
        h={860}
        pages={{ ...PHONE, ...pages }}
        on={[[SIDEWAYS, { w: BOTH, h: 566 - STRIP }], ...on]}
        {...attributes}
    />
);

/** Rows as wide as a phone: sideways two stand in a line. */
export const Rows = ({ item, gap = 8, when }: { item: Address; gap?: number; when?: Condition }) => (
    <list name="list" item={item} dir="wrap" gap={gap} columnGap={12} grow={1} self="stretch" when={when} />
);

/** For the cover of a screen whose `TabPlace` is low: sideways it stands beside the buttons of the tabs. */
export const besideButtons: [[typeof SIDEWAYS, object]] = [
    [SIDEWAYS, { right: GAP, top: HEAD + TOP, w: RIGHT, h: STRIP - TOP }],
];

/** Of a `Page` full of goods: two lists' rows stand beside each other. */
export const forGoods: [[typeof SIDEWAYS, object]] = [[SIDEWAYS, { w: BOTH + 2 * GAP }]];

/** Tabs with pictures below the head of a screen. */
export const Tabs = () => (
    <Body gap={TOP}>
        <use of="ui://公用0组件/组件_分页列表_图标" name="com_tabs" self="stretch" />
        <TabPlace />
    </Body>
);

interface TabOptions extends Root {
    /** So much of the left half is taken by the screen around it. */
    below?: number;
}

/** The outermost element of a tab with halves: sideways all in it but one `TabRight` is on the left. */
export const Tab = ({ pages, on = [], below = STRIP, ...attributes }: TabOptions) => (
    <com
        w={702}
        h={1060}
        gap={14}
        pages={{ ...PHONE, ...pages }}
        on={[[SIDEWAYS, { w: WIDTH - 2 * GAP, h: 566, pad: [below, RIGHT + GAP, 0, 0], justify: 'between' }], ...on]}
        {...attributes}
    />
);

export const TabRight = ({ gap = 14, low, children }: { gap?: number; low?: boolean; children: Children }) => (
    <column grow={low ? 0 : 1} self="stretch" gap={gap} on={[[SIDEWAYS, { right: 0, top: 0, bottom: 0, w: RIGHT }]]}>
        {children}
    </column>
);

/** For what tells of the goods in a `Tab` that gives them its whole width: sideways it stands beside the buttons of the tabs. */
export const besideTabs: [[typeof SIDEWAYS, object]] = [[SIDEWAYS, { right: 0, top: 0, w: RIGHT, h: STRIP - TOP }]];

/** The goods below it. Their list wraps: sideways as many rows stand in a line as fit. */
export const TabGoods = ({ gap = 14, children }: { gap?: number; children: Children }) => (
    <column grow={1} self="stretch" gap={gap} on={[[SIDEWAYS, { left: 0, right: 0, top: STRIP, bottom: 0 }]]}>
        {children}
    </column>
);
