import { RankingDialog } from '../公用0组件/_ranking';

// Who has beaten most soldiers in a battle for a city.
export default (
    <RankingDialog title="歼敌榜" row="ui://战斗/组件_歼敌榜_行">
        我的歼敌：0
    </RankingDialog>
);
