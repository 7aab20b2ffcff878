import { RankingTab, RankRow } from '../公用0组件/_ranking';

/** One of the server's rankings, page by page. */
export const RankTab = (options: { row: `ui://排行榜/${string}`; alone?: boolean }) => <RankingTab {...options} />;

/** What a player has achieved, below what is counted. */
export const Achieved = ({ name, title, children }: { name: string; title: string; children: string }) => (
    <column w={180} gap={4} align="end">
        <text size={24} color="dim">
            {title}
        </text>
        <text name={name} size={28} color="gold" align="right" self="stretch">
            {children}
        </text>
    </column>
);

/** What a player has achieved, and what his place will bring. A tap on him, not on the rewards, shows who he is. */
export const RewardedRow = ({ name, title }: { name: string; title: string }) => (
    <RankRow
        h={112}
        forceless
        below={
            <row gap={8} align="center" self="stretch">
                <text size={24} color="dim">
                    {title}
                </text>
                <text name={name} size={24} color="gold" grow={1}>
                    0
                </text>
                <use of="ui://公用1/公用_按钮_空" name="按钮_空" left={-190} top={-58} w={380} h={112} />
            </row>
        }
    >
        <list name="list" item="ui://公用0组件/组件_公用_物品_小" dir="row" gap={4} w={284} h={92} />
    </RankRow>
);
