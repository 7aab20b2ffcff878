import type { Element, Elements } from '#tools/ui/markup';

/*
 * Phones held sideways show screens that have the pages 手机 in two halves. The right one is as wide as what stands on
 * an upright phone.
 */

const SIDEWAYS = '手机=横';
const PHONE = { 手机: ['竖', '横'] };
const WIDTH = 1400;
const RIGHT = 702;
const GAP = 24;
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

/** What stands below the head of a screen: sideways all in it but one `RightHalf` is on the left. */
export const Body = ({ gap = 14, children }: { gap?: number; children: Children }) => (
    <column
        pad={[TOP, GAP, BOTTOM, GAP]}
        gap={gap}
        grow={1}
        self="stretch"
        on={[[SIDEWAYS, { pad: [TOP, GAP + RIGHT + GAP, BOTTOM, GAP], justify: 'between' }]]}
    >
        {children}
    </column>
);

/** What is left of the height of an upright phone, and the right half on one held sideways. */
export const RightHalf = ({ gap = 14, children }: { gap?: number; children: Children }) => (
    <column grow={1} self="stretch" gap={gap} on={[[SIDEWAYS, { right: GAP, top: TOP, bottom: BOTTOM, w: RIGHT }]]}>
        {children}
    </column>
);

/** Tabs below the head of a screen: sideways their strip takes the left half, and a tab the right one, or both. */
export const Tabs = () => (
    <column pad={[TOP, GAP, BOTTOM, GAP]} gap={TOP} grow={1} self="stretch">
        <use
            of="ui://公用0组件/组件_分页列表_图标"
            name="com_tabs"
            self="stretch"
            on={[[SIDEWAYS, { left: GAP, right: GAP + RIGHT + GAP, top: TOP }]]}
        />
        <box name="节点_分页" self="stretch" grow={1} />
    </column>
);

/** The outermost element of a tab with halves: sideways all in it but one `TabRight` is on the left, below the strip. */
export const Tab = ({ pages, on = [], ...attributes }: Root) => (
    <com
        w={702}
        h={1060}
        gap={14}
        pages={{ ...PHONE, ...pages }}
        on={[[SIDEWAYS, { w: WIDTH - 2 * GAP, h: 566, pad: [STRIP, RIGHT + GAP, 0, 0], justify: 'between' }], ...on]}
        {...attributes}
    />
);

export const TabRight = ({ gap = 14, children }: { gap?: number; children: Children }) => (
    <column grow={1} self="stretch" gap={gap} on={[[SIDEWAYS, { right: 0, top: 0, bottom: 0, w: RIGHT }]]}>
        {children}
    </column>
);
