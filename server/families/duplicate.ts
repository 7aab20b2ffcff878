import { PLACES } from '#app/game/model/duplicate/relicRules';
import { battleAgain } from '../battle/battles';
import { resultOf } from '../battle/resultOf';
import { claim } from '../player/claim';
import { grant } from '../player/goods';
import { chosen } from '../modes/lineUps';
import {
    battlesOf,
    BOX,
    boxesOf,
    openStage,
    placeIn,
    recordsOf,
    search,
    type Stage,
    STAR_REWARD,
    starReward,
    starsOf,
} from '../modes/relic';
import { refuse } from '../Refusal';
import type { Turn } from '../Turn';
import type { Family } from '.';

export const duplicate: Family = {
    DuplicateInfo(turn) {
        const { stars, lineUp } = turn.role.relic;
        return {
            tlCmdDuplicateChapter: Array.from({ length: openStage(turn) }, (_, i) => ({
                resId: i + 1,
                stars: stars[i + 1] ?? 0,
                ...placeIn(turn, i + 1),
                tlCmdRewardState: starsOf(turn.role, i + 1),
                tlCmdDuplicateRoleBattle: battlesOf(turn, i + 1),
            })),
            stars: Object.values(stars).reduce((sum, one) => sum + one, 0),
            tlCmdRewardState: boxesOf(turn.role, turn.ref),
            tlCmdDuplicateRoleBattle: [],
            tlHeroResId: lineUp,
        };
    },

    DuplicateBattle(turn, { chapter, tlHeroResId }) {
        turn.need('duplicate');
        const stage = stageOf(turn, chapter);
        const lineUp = tlHeroResId.slice(0, PLACES);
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
        if (!known?.battle) refuse('reportExpired');
        return { tlCmdBattleWrap: battleAgain(turn, battleId, known.battle), star: known.star };
    },

    DuplicateSectionReward(turn, { chapter, star }) {
        const rewards = rewardsOf(stageOf(turn, chapter));
        if (!rewards[star - 1]) refuse('notFound');
        if ((turn.role.relic.stars[chapter] ?? 0) < star) refuse('starsShort');
        claim(turn, STAR_REWARD, starReward(chapter, star));
        return { tlCmdGoods: grant(turn, rewards[star - 1]!), tlCmdRewardState: starsOf(turn.role, chapter) };
    },

    DuplicateBoxReward(turn, { index }) {
        const { box1Require, box1 } = turn.ref.RefMgrduplicateChapter.getRef('resId', index) ?? refuse('notFound');
        if ((turn.role.relic.stars[index] ?? 0) < box1Require) refuse('starsShort');
        claim(turn, BOX, index);
        return { tlCmdGoods: grant(turn, box1), tlCmdRewardState: boxesOf(turn.role, turn.ref) };
    },
};

function stageOf(turn: Turn, chapter: number): Stage {
    const stage = turn.ref.RefMgrduplicateSection.getRef('resId', chapter) ?? refuse('notFound');
    if (chapter > openStage(turn)) refuse('stageClosed');
    return stage;
}

const rewardsOf = (stage: Stage) => [
    stage.starReward1,
    stage.starReward2,
    stage.starReward3,
    stage.starReward4,
    stage.starReward5,
];
