import { RankRow } from '../公用0组件/_ranking';
import { Achieved } from './_tab';

export default (
    <RankRow
        below={
            <text name="文本_军衔等级" size={24} color="dim" self="stretch">
                8级
            </text>
        }
    >
        <Achieved name="文本_战力" title="战力">
            128000
        </Achieved>
    </RankRow>
);
