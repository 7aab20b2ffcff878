import { RankRow } from '../公用0组件/_ranking';
import { Achieved } from './_tab';

export default (
    <RankRow>
        <Achieved name="文本_建设" title="建设">
            0
        </Achieved>
    </RankRow>
);
