import { RankRow } from '../公用0组件/_ranking';
import { Achieved } from './_tab';

export default (
    <RankRow>
        <Achieved name="文本_杀敌" title="杀敌">
            0
        </Achieved>
    </RankRow>
);
