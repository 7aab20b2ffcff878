/*
 * Handles the chapters in which a line-up fights for stars, and the rewards those stars open. The
 * rules and the stored progress are reached through `modes/relic`; the code here checks the
 * request and shapes the reply. Requests to fight or to take a star reward go through `stageOf`
 * first, which refuses chapters that don't exist or aren't open. Reward replies read the states
 * again after taking, so they show the new situation.
 */
import { PLACES } from '#app/game/model/duplicate/relicRules';
import { ALL } from '#app/ref/goodsRules';
import { battleAgain } from '../battle/battles';
import { resultOf } from '../battle/resultOf';
import { chosen } from '../modes/lineUps';
import {
    battlesOf,
    boxStates,
    openStage,
    placeIn,
    recordsOf,
    search,
    type Stage,
    relicTracks,
    starStates,
    takeBox,
    takeStar,
} from '../modes/relic';
import { refuse } from '../Refusal';
import { takeWaiting } from '../trade/tracks';
import type { Turn } from '../Turn';
import type { Family } from '.';

export const duplicate: Family = {
    DuplicateInfo(turn) {
        const { stars, lineUp } = turn.role.relic;
        // `starStates` has one entry per chapter in order, and chapters count from 1: entry 0 is
        // chapter 1. A chapter without stored stars shows 0.
        return {
            tlCmdDuplicateChapter: starStates(turn).map((tlCmdRewardState, i) => ({
                resId: i + 1,
                stars: stars[i + 1] ?? 0,
                ...placeIn(turn, i + 1),
                tlCmdRewardState,
                tlCmdDuplicateRoleBattle: battlesOf(turn, i + 1),
            })),
            stars: Object.values(stars).reduce((sum, one) => sum + one, 0),
            tlCmdRewardState: boxStates(turn),
            tlCmdDuplicateRoleBattle: [],
            tlHeroResId: lineUp,
        };
    },

    DuplicateBattle(turn, { chapter, tlHeroResId }) {
        turn.need('duplicate');
        const stage = stageOf(turn, chapter);
        const lineUp = tlHeroResId.slice(0, PLACES);
        // A 0 is an empty place. It is left out for the check of the heroes, but `search` gets the
        // line-up with its zeros so that the others keep their places.
        chosen(turn, lineUp.filter(Boolean), PLACES);
        const fight = search(turn, stage, lineUp);
        const { percent, enemyPercent, tlCmdWinState } = resultOf(fight);
        return {
            tlCmdBattleWrap: fight.report(),
            star: fight.wins[0],
            duplicateReport: {
                percent,
                enemyPercent,
                tlCmdWinState: tlCmdWinState.map(({ status }, i) => ({
                    resId: i + 1,
                    status,
                })),
            },
        };
    },

    DuplicateWatch(turn, { chapter, battleId }) {
        const known = recordsOf(turn, chapter).find((one) => one.battleId === battleId);
        // One refusal covers both cases: no such record, or a record that no longer holds its
        // battle.
        if (!known?.battle) refuse('reportExpired');
        return { tlCmdBattleWrap: battleAgain(turn, battleId, known.battle), star: known.star };
    },

    DuplicateSectionReward(turn, { chapter, star }) {
        // Called only for its refusals; the stage itself isn't needed here.
        stageOf(turn, chapter);
        const tlCmdGoods = takeStar(turn, chapter, star);
        return { tlCmdGoods, tlCmdRewardState: starStates(turn)[chapter - 1]! };
    },

    /** The box of a stage; with `ALL` every one, and what the stars bring as well. */
    DuplicateBoxReward(turn, { index }) {
        const tlCmdGoods = index === ALL ? takeWaiting(turn, relicTracks, ALL) : takeBox(turn, index);
        return { tlCmdGoods, tlCmdRewardState: boxStates(turn) };
    },
};

function stageOf(turn: Turn, chapter: number): Stage {
    const stage = turn.ref.RefMgrduplicateSection.getRef('resId', chapter) ?? refuse('notFound');
    // Chapters open in order, so one number is enough: with `openStage` at 2, chapters 1 and 2
    // pass and 3 is refused.
    if (chapter > openStage(turn)) refuse('stageClosed');
    return stage;
}
