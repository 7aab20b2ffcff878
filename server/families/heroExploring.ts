import { enumCondition, roleProperty } from '#app/generated/refGen/RefEnum';
import type { Family } from '.';
import { pick, roll } from '../chance';
import { count } from '../player/counts';
import { grant, spend } from '../player/goods';
import { isAway } from '../player/heroes';
import { refuse } from '../Refusal';

/** Heroes who can explore together. */
const SEATS = 2;

/** Heroes explore the wilderness, once a day each. */
export const heroExploring: Family = {
    HeroExploreInfo: ({ role }) => ({ cmdHeroExploreInfo: role.exploration }),

    HeroExplore(turn, { tlResId }) {
        const { role, ref, rights, now } = turn;
        const { exploration } = role;
        const { RefMgrexploreConfig: config } = ref;
        if (exploration.tlCmdHeroExplore.length) refuse('英雄正在探险');
        if (exploration.times >= config.getRef('key', 'times').value + rights.heroExplore) {
            refuse('本日探险次数已用完，请次日再开始探险');
        }
        if (!tlResId.length || tlResId.length > SEATS || new Set(tlResId).size < tlResId.length) refuse('请选择英雄');
        for (const id of tlResId) {
            turn.own('CmdHero', id);
            if (isAway(turn, id)) refuse('英雄出征中或处于战斗状态');
            if (exploration.tlCompleteResId.includes(id)) refuse('该英雄今天已探险');
        }
        // Nobody has a season pass yet, with which it would be free.
        if (tlResId.length === SEATS) {
            spend(turn, [{ resId: roleProperty.diamond, number: config.getRef('key', 'consumeDiamond').value }]);
        }
        const minutes = config.getRef('key', 'continueTime').value;
        const [least, most] = config.getRef('key', 'randomNumber').value as [number, number];
        role.exploration = {
            tlCompleteResId: [...exploration.tlCompleteResId, ...tlResId],
            times: exploration.times + 1,
            tlCmdHeroExplore: tlResId.map((resId) => ({
                resId,
                number: least + Math.floor(roll(role) * (most - least + 1)),
            })),
            endTime: now + (minutes[exploration.times] ?? minutes.at(-1)!) * 60_000,
            eventId: 0,
        };
        return { cmdHeroExploreInfo: role.exploration };
    },

    /** The heroes are back, with fragments of their own and what they have met with. */
    HeroExploreComplete(turn) {
        const { role, ref } = turn;
        const { tlCmdHeroExplore, endTime } = role.exploration;
        if (!tlCmdHeroExplore.length) refuse('没有英雄在探险');
        if (!turn.hasCome(endTime)) refuse('探险尚未结束');
        const { fragmentFormula } = ref.RefMgridConfig.getRef('key', 'heroFragment');
        const event = pick(role, ref.RefMgrexploreEvent.getRefAll(), ({ pro }) => pro);
        const fragments = tlCmdHeroExplore.map(({ resId, number }) => ({ resId: resId + fragmentFormula, number }));
        Object.assign(role.exploration, { tlCmdHeroExplore: [], endTime: 0, eventId: event.id });
        count(turn, enumCondition.explorations);
        return { cmdHeroExploreInfo: role.exploration, tlCmdGoods: grant(turn, [...fragments, ...event.rewards]) };
    },
};
