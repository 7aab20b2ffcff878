import { RankRow } from '../公用0组件/_ranking';
import { Achieved } from './_tab';

export default (
    <RankRow>
        <Achieved name="文本_任务等级" title="战令">
            20级
        </Achieved>
    </RankRow>
);
