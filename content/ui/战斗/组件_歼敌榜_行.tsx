import { RankRow } from '../公用0组件/_rankRow';

export default <RankRow w={604} h={96} />;
