import { RankingPage } from '../公用0组件/_ranking';

/** The members of the force, ranked by what they are worth and what they have done. */
export default <RankingPage title="阵营成员" tabs="list" pages={{ tab: ['主城', '战力', '杀敌', '战损', '建设'] }} />;
