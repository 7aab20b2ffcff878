import { RankingPage } from '../公用0组件/_ranking';

// One ranking alone.
export default <RankingPage title="尸潮入侵排行" />;
