import type { Element } from '#tools/ui/markup';
import { Body, Page, Tab, TabPlace, TabRight } from './_sideways';

interface RankRowOptions {
    w?: number;
    h?: number;
    /** Who holds the place; otherwise a player's head. */
    who?: Element;
    /** Without the sign of a force in front of the name. */
    forceless?: boolean;
    /** A line below the name. */
    below?: Element;
    pages?: Record<string, string[]>;
    /** What a screen calls its parts, when it is told to; `drawRankRow` needs to know, too. */
    place?: string;
    name?: string;
    /** The page of all places from the fourth on. */
    others?: string;
    /** What he has achieved, on the right. */
    children?: Element | Element[];
}

/** A place in a ranking, with whoever holds it. `drawRankRow` draws it. */
export function RankRow(options: RankRowOptions) {
    const { w = 702, h = 100, who, forceless, below, pages, children } = options;
    const { place = '文本_排名', name = '文本_名称', others = '其他' } = options;
    return (
        <com
            w={w}
            h={h}
            bg="inset"
            opaque
            pages={{ 排名: ['1', '2', '3', others], ...pages }}
            on={[
                ['排名=1', { bg: 'rank-1' }],
                ['排名=2', { bg: 'rank-2' }],
                ['排名=3', { bg: 'rank-3' }],
            ]}
            dir="row"
            pad={[0, 20, 0, 12]}
            gap={14}
            align="center"
        >
            <box w={76} h={76} justify="center">
                <image
                    src="ui://公用0组件/桂冠"
                    at={[0, 2]}
                    w={76}
                    h={76}
                    tint="gold"
                    when="排名=1|2|3"
                    on={[
                        ['排名=2', { tint: 0xc9d4de }],
                        ['排名=3', { tint: 0xd9935c }],
                    ]}
                />
                <text name={place} size={32} outline align="center" self="stretch">
                    1
                </text>
            </box>
            {who ?? <use of="ui://公用0组件/组件_玩家头像_小" name="com_item_player" />}
            <column grow={1} gap={6}>
                <row gap={8} align="center" self="stretch">
                    {!forceless && <use of="ui://公用0组件/组件_阵营标志_微" name="组件_阵营_icon" />}
                    <text name={name} size={24} grow={1}>
                        市长
                    </text>
                </row>
                {below}
            </column>
            {children}
        </com>
    );
}

interface TurnerNames {
    last: string;
    next: string;
    mine: string;
    page: string;
}

/** Turns the pages of a ranking; between the buttons stands the player's own place. */
export const Turner = ({ last, next, mine, page }: TurnerNames) => (
    <row h={72} gap={16} align="center" self="stretch">
        <use of="ui://公用0组件/按钮_左" name={last} />
        <column grow={1} gap={2} align="center">
            <row gap={12}>
                <text size={24} color="dim">
                    我的排名
                </text>
                <text name={mine} size={24} color="gold">
                    未上榜
                </text>
            </row>
            <text name={page} size={24} color="dim" align="center" self="stretch">
                1/1
            </text>
        </column>
        <use of="ui://公用0组件/按钮_右" name={next} />
    </row>
);

interface RankingOptions {
    row: `ui://${string}/${string}`;
    none?: string;
    /** What a screen calls the parts that turn it, when it is told to; otherwise they are in "组件_底部". */
    turner?: TurnerNames;
}

/** A page of a ranking, as tall as there is room, and what turns it. Pages of its component: 列表 有, 无. */
export const Ranking = ({ row, none = '还没有人上榜', turner }: RankingOptions) => (
    <column grow={1} gap={10} self="stretch">
        <box grow={1} self="stretch">
            <list name="list" item={row} gap={4} left={0} right={0} top={0} bottom={0} />
            <box left={0} right={0} top={0} bottom={0} justify="center" align="center" when="列表=无">
                <use of="ui://公用0组件/组件_空状态" title={none} />
            </box>
        </box>
        {turner ? <Turner {...turner} /> : <use of="ui://公用0组件/组件_翻页" name="组件_底部" />}
    </column>
);

/** So high are tabs over a ranking, with the room below them. */
const TABS = 60 + 14;

interface RankingTabOptions extends RankingOptions {
    /** The page around it has no other tabs. */
    alone?: boolean;
}

/** A tab with a ranking; in a wide window whoever leads it stands beside it. */
export const RankingTab = ({ alone, ...options }: RankingTabOptions) => (
    <Tab below={0} pages={{ 列表: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_榜首" name="com_first" self="stretch" grow={1} when="手机=横" />
        <TabRight gap={0}>
            {!alone && <box h={TABS} when="手机=横" />}
            <Ranking {...options} />
        </TabRight>
    </Tab>
);

interface RankingPageOptions {
    title: string;
    /** The name of what switches the tabs, if there are several. */
    tabs?: string;
    pages?: Record<string, string[]>;
}

/** The page around such tabs. */
export const RankingPage = ({ title, tabs, pages }: RankingPageOptions) => (
    <Page pages={pages}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title={title} self="stretch" />
        <Body>
            {!!tabs && (
                <use
                    of="ui://公用0组件/组件_分页列表"
                    name={tabs}
                    w={702}
                    self="start"
                    order={1}
                    on={[['手机=横', { right: 24, top: 12 }]]}
                />
            )}
            <TabPlace />
        </Body>
    </Page>
);

/** A dialog with a ranking as tall as its rows; below, the player's own place and (inside) what he has. Pages: 列表 有, 无. */
export const RankingDialog = ({
    title,
    row,
    children,
}: {
    title: string;
    row: `ui://${string}/${string}`;
    children: string;
}) => (
    <com w={660} bg="dialog" pages={{ 列表: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title={title} self="stretch" />
        <column pad={[20, 28, 28, 28]} gap={14}>
            <list name="list" item={row} gap={8} h={856} when="列表=有" push />
            <box h={280} justify="center" align="center" when="列表=无">
                <use of="ui://公用0组件/组件_空状态" title="还没有人上榜" />
            </box>
            <row bg="title" h={64} pad={[0, 20, 0, 20]} align="center">
                <text name="text_me" size={24} color="gold" grow={1}>
                    我的排名：未上榜
                </text>
                <text name="text_total" size={24} color="gold">
                    {children}
                </text>
            </row>
        </column>
    </com>
);
