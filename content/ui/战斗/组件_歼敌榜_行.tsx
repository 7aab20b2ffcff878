import { RankRow } from '../公用0组件/_ranking';

export default (
    <RankRow w={604}>
        <text name="文本_歼敌" size={28} color="gold">
            0
        </text>
    </RankRow>
);
