import { RankRow } from '../公用0组件/_ranking';

export default (
    <RankRow>
        <text name="文本_战功" size={28} color="gold">
            0
        </text>
    </RankRow>
);
