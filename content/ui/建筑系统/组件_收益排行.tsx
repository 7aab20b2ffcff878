import { RankingDialog } from '../公用0组件/_ranking';

// The cities that earn most.
export default (
    <RankingDialog title="收益排行" row="ui://建筑系统/组件_收益排行_行">
        {'{income}/秒'}
    </RankingDialog>
);
