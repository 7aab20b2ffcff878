import { RankRow } from '../公用0组件/_ranking';

// Somebody's merit, and what his place will bring.
export default (
    <RankRow
        h={112}
        below={
            <row gap={8} align="center" self="stretch">
                <text size={20} color="dim">
                    战功
                </text>
                <text name="文本_战功" size={24} color="gold" grow={1}>
                    0
                </text>
                <use of="ui://公用1/公用_按钮_空" name="按钮_空" left={-190} top={-58} w={380} h={112} />
            </row>
        }
    >
        <list name="list" item="ui://公用0组件/组件_公用_物品_小" dir="row" gap={8} w={292} h={92} />
    </RankRow>
);
