import { RankingPage } from '../公用0组件/_ranking';

/** The server's rankings. */
export default <RankingPage title="排行榜" tabs="分页列表" />;
