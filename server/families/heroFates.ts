/*
 * Changes what a hero is: whom he serves as second general, whether he is awake, how far he has
 * grown, and what his fragments become. The handlers that change a hero check first, take the
 * price if there is one, then write the records, and return the result of strengthen as
 * infactPower. Service is stored at both ends, as mainHeroId on the one who serves and as heroId
 * in a soldier row of the one served. Both ends have to change together, which is why dismiss
 * clears them in one go.
 */
import { heroPartId } from '#app/game/model/hero/heroRules';
import { slotsWith, SKILL_TYPES } from '#app/game/model/hero/heroSkillRules';
import { bornWith, decomposed, rebirthPrice, rebirthRefund } from '#app/game/model/hero/refundRules';
import { whyNoGenerals } from '#app/game/model/hero/secondGeneralRules';
import { SLOTS } from '#app/game/model/hero/strengthRules';
import { enumCondition, roleProperty } from '#app/generated/refGen/RefEnum';
import { GoodsType, goodsType } from '#app/ref/goodsRules';
import type { CmdHero } from '#protobuf/messages';
import type { Family } from '.';
import { count } from '../player/counts';
import { grant, held, spend } from '../player/goods';
import { isAway, strengthen } from '../player/heroes';
import { refuse } from '../Refusal';
import { leaveTeam } from '../world/teams';
import type { Turn } from '../Turn';

/** The most fragments of a kind that are taken apart at once. */
const AT_ONCE = 10;

/** Second generals, awakening, rebirth, and what becomes of fragments. */
export const heroFates: Family = {
    // ---- second generals

    HeroSecondAppoint(turn, { heroId, secondHeroId, type }) {
        const one = turn.own('CmdHero', heroId);
        const second = turn.own('CmdHero', secondHeroId);
        // Types count from 1 and rows from 0, so type 2 is the row at index 1.
        const row = one.cmdHeroSoldierInfo[type - 1] ?? refuse('notFound');
        checkGenerals(turn, one);
        if (one.mainHeroId) refuse('isGeneral');
        // Whoever has second generals of his own cannot become one, so service is never more than
        // one step deep here.
        const isFree = second.cmdHeroSoldierInfo.every((own) => !own.heroId);
        const knowsSoldiers = second.cmdHeroSoldierInfo[type - 1]!.resId === row.resId;
        if (secondHeroId === heroId || !isFree || !knowsSoldiers) refuse('cannotServe');
        // He already serves this hero, but in another row. Naming him again for the same row is
        // let through.
        if (second.mainHeroId === heroId && row.heroId !== secondHeroId) refuse('isGeneral');
        if (turn.role.heroesInWorld[secondHeroId]?.formationIndex) refuse('heroInTeam');
        // Both old ties are cut before the new one is written: the one that the newcomer had
        // elsewhere, and the one of whoever held this row. Done afterwards, dismiss would wipe out
        // the new entry too.
        dismiss(turn, secondHeroId);
        if (row.heroId) dismiss(turn, row.heroId);
        row.heroId = secondHeroId;
        second.mainHeroId = heroId;
        return { infactPower: strengthen(turn, heroId) };
    },

    /** Names the second general: his hero may have another. */
    HeroSecondClear(turn, { heroId }) {
        // Read before dismiss sets it to 0, because it is the hero he served whose strength is
        // worked out again.
        const { mainHeroId = 0 } = turn.own('CmdHero', heroId);
        if (!mainHeroId) refuse('noGeneral');
        dismiss(turn, heroId);
        return { infactPower: strengthen(turn, mainHeroId) };
    },

    // ---- awakening and rebirth

    HeroEvolute(turn, { heroId }) {
        const { ref, state } = turn;
        const one = turn.own('CmdHero', heroId);
        const { evoluteTanlentDesc, evoluteOpenSeason = 1 } = ref.RefMgrhero.getRef('resId', heroId)!;
        if (!evoluteTanlentDesc.length) refuse('cannotAwaken');
        if (one.evolute) refuse('isAwake');
        if (state.season < evoluteOpenSeason) refuse('awakeningOpens', evoluteOpenSeason);
        spend(turn, [{ resId: heroPartId(heroId, GoodsType.heroAwake, ref), number: 1 }]);
        one.evolute = true;
        return { infactPower: strengthen(turn, heroId) };
    },

    /** How often the player has done it: it gets dearer. */
    HeroResetInfo: ({ role }) => ({ resetTime: role.rebirths }),

    /** The hero begins anew, and all that was spent on him comes back. Title, tactics and awakening stay. */
    HeroReset(turn, { heroId, useItem }) {
        const { role, ref } = turn;
        const one = turn.own('CmdHero', heroId);
        const back = rebirthRefund(one, ref);
        if (!back.length) refuse('nothingToReturn');
        if (isAway(turn, heroId)) refuse('rebirthAway');
        // Priced by the rebirths before this one. The counter rises below even when an item pays,
        // so the next price in diamonds counts this rebirth as well.
        const diamonds = { resId: roleProperty.diamond, number: rebirthPrice(role.rebirths, ref) };
        spend(turn, useItem ? ref.RefMgrgameConfig.getRef('key', 'heroResetItem').value : [diamonds]);
        role.rebirths++;
        // The refund was worked out above from the old levels; after this step there would be
        // nothing left to read them from.
        beginAnew(turn, one);
        return { tlCmdGoods: grant(turn, back), resetTime: role.rebirths, infactPower: strengthen(turn, heroId) };
    },

    // ---- fragments

    HeroDecomposeLockList: ({ role }) => ({ tlFragmentId: role.lockedFragments }),

    HeroDecomposeLock(turn, { fragmentId, lock }) {
        const { role } = turn;
        turn.own('CmdFragment', fragmentId);
        // Taken out first in either case, so locking twice leaves one entry: locking 5 in [5, 7]
        // gives [7, 5].
        const others = role.lockedFragments.filter((id) => id !== fragmentId);
        role.lockedFragments = lock ? [...others, fragmentId] : others;
    },

    /** Up to so many of each. */
    HeroDecompose(turn, { tlFragmentId, number }) {
        const { role, ref } = turn;
        turn.need('heroDecompose');
        if (!tlFragmentId.length) refuse('noFragmentChosen');
        if (number < 1 || number > AT_ONCE) refuse('wrongNumber');
        // A kind named twice counts once; otherwise the same stock would be measured, and spent,
        // twice.
        const fragments = [...new Set(tlFragmentId)].map((resId) => {
            if (goodsType(resId) !== GoodsType.heroFragment) refuse('notFound');
            if (role.lockedFragments.includes(resId)) refuse('fragmentLocked');
            return { resId, number: Math.min(Number(held(turn, resId)), number) };
        });
        // Counts what is really there: with 3 of one kind and 25 of another, a number of 10 takes
        // 3 + 10 = 13. Kinds that have run out add 0, and only a sum of 0 is refused.
        const taken = fragments.reduce((sum, one) => sum + one.number, 0);
        if (!taken) refuse('noFragments');
        spend(turn, fragments);
        count(turn, enumCondition.decomposed, taken);
        return { tlCmdGoods: grant(turn, decomposed(fragments, ref)) };
    },
};

function checkGenerals({ role, ref, state, rights }: Turn, hero: CmdHero): void {
    if (state.season < 2) refuse('awakeningClosed');
    const reason = whyNoGenerals(hero.grade, role.CmdRole.militaryRank, rights, ref);
    if (reason) refuse(reason);
}

/** Whomever the hero serves, he serves nobody any more. */
function dismiss({ role }: Turn, heroId: number): void {
    const second = role.CmdHero[heroId]!;
    // A hero who serves nobody has no mainHeroId or 0, and then the loop has no rows to go
    // through.
    for (const row of role.CmdHero[second.mainHeroId ?? 0]?.cmdHeroSoldierInfo ?? []) {
        if (row.heroId === heroId) row.heroId = 0;
    }
    second.mainHeroId = 0;
}

function beginAnew(turn: Turn, one: CmdHero): void {
    const { role, ref } = turn;
    const { resId } = one;
    const born = bornWith(resId, ref);
    for (const slot of SKILL_TYPES.flatMap((type) => slotsWith(one, type))) {
        // Skills he was born with fall back to level 1, the others leave an empty slot, which is
        // commonId 0 at level 0.
        const stays = slot.commonId > 0 && born.includes(slot.commonId);
        Object.assign(slot, stays ? { level: 1 } : { commonId: 0, level: 0 });
    }
    // His second generals are released through dismiss, so that their mainHeroId does not go on
    // pointing at him.
    for (const row of one.cmdHeroSoldierInfo) {
        if (row.heroId) dismiss(turn, row.heroId);
        row.grade = 0;
    }
    for (const equip of Object.values(role.CmdEquip)) if (equip.heroId === resId) equip.heroId = 0;
    // The entries of SLOTS are used as field names of the hero, each set to 0. The equipment has
    // let go of him just above, so both sides agree.
    Object.assign(one, { level: 1, exp: 0, grade: 0, ...Object.fromEntries(SLOTS.map((slot) => [slot, 0])) });
    leaveTeam(turn, resId);
}
