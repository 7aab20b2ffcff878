import { Ranking } from '../公用0组件/_ranking';

/** One of the server's rankings, page by page. */
export const RankTab = ({ row }: { row: `ui://排行榜/${string}` }) => (
    <com w={702} h={1000} pages={{ 列表: ['有', '无'] }}>
        <Ranking row={row} />
    </com>
);

/** What a player has achieved, below what is counted. */
export const Achieved = ({ name, title, children }: { name: string; title: string; children: string }) => (
    <column w={180} gap={4} align="end">
        <text size={18} color="dim">
            {title}
        </text>
        <text name={name} size={28} color="gold" align="right" self="stretch">
            {children}
        </text>
    </column>
);
