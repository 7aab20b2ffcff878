/*
 * Sends heroes out to explore and brings them back with fragments and the rewards of a chance
 * event. All of it is kept in the player's exploration record: a filled list of explorers means
 * that they are under way, and an empty one that they can start. Starting fixes the number of
 * fragments and the time of return; completing picks the event and empties the list.
 */
import { costsDiamonds, explorationsADay, SEATS } from '#app/game/model/mainCity/explorationRules';
import { enumCondition, roleProperty } from '#app/generated/refGen/RefEnum';
import type { Family } from '.';
import { pick, roll } from '../chance';
import { count } from '../player/counts';
import { grant, spend } from '../player/goods';
import { isAway } from '../player/heroes';
import { refuse } from '../Refusal';
import { hasPaidPass } from '../trade/seasonPass';

/** Heroes explore the wilderness, once a day each. */
export const heroExploring: Family = {
    HeroExploreInfo: ({ role }) => ({ cmdHeroExploreInfo: role.exploration }),

    HeroExplore(turn, { tlResId }) {
        const { role, ref, rights, now } = turn;
        const { exploration } = role;
        const { RefMgrexploreConfig: config } = ref;
        if (exploration.tlCmdHeroExplore.length) refuse('isExploring');
        if (exploration.times >= explorationsADay(rights, ref)) refuse('noMoreExploring');
        // The set drops doubles, so the same hero sent twice makes it smaller than the list and is
        // refused.
        if (!tlResId.length || tlResId.length > SEATS || new Set(tlResId).size < tlResId.length) refuse('chooseHero');
        // All heroes are checked before any diamonds are spent: each must be owned, at home, and
        // not have explored yet.
        for (const id of tlResId) {
            turn.own('CmdHero', id);
            if (isAway(turn, id)) refuse('heroBusy');
            if (exploration.tlCompleteResId.includes(id)) refuse('hasExplored');
        }
        if (costsDiamonds(tlResId.length, hasPaidPass(turn))) {
            spend(turn, [{ resId: roleProperty.diamond, number: config.getRef('key', 'consumeDiamond').value }]);
        }
        // The duration depends on how many expeditions came before: the first takes the first
        // entry, and those beyond the end of the list take the last one.
        const minutes = config.getRef('key', 'continueTime').value;
        // Both ends can come up, which is why 1 is added to the difference. With 5 and 8 there are
        // 4 outcomes, and a roll of 0.5 gives 5 + 2 = 7.
        const [least, most] = config.getRef('key', 'randomNumber').value as [number, number];
        // A new record takes the place of the old one, while exploration still points to the old,
        // so its times is the count before this expedition.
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
        // Taken out of the record before it is emptied below, as the fragments are counted from
        // this list.
        const { tlCmdHeroExplore, endTime } = role.exploration;
        if (!tlCmdHeroExplore.length) refuse('notExploring');
        if (!turn.hasCome(endTime)) refuse('notExploredYet');
        const { fragmentFormula } = ref.RefMgridConfig.getRef('key', 'heroFragment');
        const event = pick(role, ref.RefMgrexploreEvent.getRefAll(), ({ pro }) => pro);
        const fragments = tlCmdHeroExplore.map(({ resId, number }) => ({ resId: resId + fragmentFormula, number }));
        // Only the expedition ends here: the count and the list of those who have gone stay, so
        // they still bar a second trip. With no explorers left, a repeated request is refused and
        // can't collect twice.
        Object.assign(role.exploration, { tlCmdHeroExplore: [], endTime: 0, eventId: event.id });
        count(turn, enumCondition.explorations);
        return { cmdHeroExploreInfo: role.exploration, tlCmdGoods: grant(turn, [...fragments, ...event.rewards]) };
    },
};
