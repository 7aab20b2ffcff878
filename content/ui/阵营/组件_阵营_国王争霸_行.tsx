import { RankRow } from '../公用0组件/_ranking';

// A member by his power, with what his place will bring.
export default (
    <RankRow
        h={112}
        forceless
        below={
            <row gap={8} align="center" self="stretch">
                <image src="icon:swords-emblem" w={26} h={26} tint="amber" />
                <text name="文本_战力" size={24} color="gold" grow={1}>
                    128000
                </text>
            </row>
        }
    >
        <list name="list" item="ui://公用0组件/组件_公用_物品_小" dir="row" gap={8} w={192} h={92} />
    </RankRow>
);
