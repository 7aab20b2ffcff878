import { RankRow } from '../公用0组件/_ranking';
import { Achieved } from './_tab';

export default (
    <RankRow>
        <Achieved name="文本_关卡" title="关卡">
            100
        </Achieved>
    </RankRow>
);
