/*
 * Turns the data that travelled with a finished ladder battle into the form that the general
 * result screen draws. The line-up screen put that data together before the replay began, so
 * nothing is asked from the server here.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { type BoutsResult, LayerBoutsResult } from '#app/game/ctrl/lineUp/LayerBoutsResult';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import type { ChallengeResult } from './challengeParams';

/** How a challenge went: bouts won, soldiers left, and the place that it brought. */
export class LayerDuplicateArenaBattleRecord extends LayerBoutsResult {
    static override readonly __cname = 'LayerDuplicateArenaBattleRecord';

    protected override readResult(): BoutsResult {
        // The cast skips the compiler's check: the data has to be what fight in the line-up layer
        // gave to showBattle.
        const result = this.proxy.initParams.data as unknown as ChallengeResult;
        const { percent, enemyPercent, tlCmdWinState, upRanking } = result.competeBattleInfo;
        return {
            bouts: tlCmdWinState,
            left: [percent, enemyPercent],
            heroes: [result.heroes, result.enemies],
            rival: result.rivalName,
            outcome: upRanking
                ? StringUtil.format(FW.G_W('排名上升{0}名，现在第{1}名'), upRanking, result.enemyRankIng)
                : FW.G_W('排名不变'),
        };
    }
}

export const DuplicateArenaBattleRecord = GameLayerProxy.of(
    'DuplicateArenaBattleRecord',
    LayerDuplicateArenaBattleRecord,
);
