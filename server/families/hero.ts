/*
 * Answers the requests that raise heroes, make them from fragments, and give them titles and
 * equipment, and shows heroes of others. A growth request fetches the player's own hero, holds him
 * against the limits of rank and tables, takes the price and then changes the record in place. The
 * call to strengthen comes last, when the record has its new values, and what it returns is the
 * answer. Exploring, fates, skills and teams are merged in from their own families.
 */
import { heroPartId, highestLevel } from '#app/game/model/hero/heroRules';
import { wornBy } from '#app/game/model/hero/strengthRules';
import { itemType, roleProperty } from '#app/generated/refGen/RefEnum';
import { GoodsType, goodsType, wholeOf } from '#app/ref/goodsRules';
import type { CmdHero, CmdHeroLevelUp } from '#protobuf/messages';
import type { Family } from '.';
import { takeOff, wear } from '../player/equipment';
import { grant, spend } from '../player/goods';
import { checkCanChange, strengthen } from '../player/heroes';
import { npcHeroes } from '../people/npcHeroes';
import { refuse } from '../Refusal';
import { takeTitleOff } from '../player/titles';
import type { Turn } from '../Turn';
import { heroExploring } from './heroExploring';
import { heroFates } from './heroFates';
import { heroSkills } from './heroSkills';
import { heroTeams } from './heroTeams';

/** The most grades that soldiers rise at once. */
const BATCH = 10;

/**
 * A handler written below the spreads would replace one of the same name from a merged family.
 */
export const hero: Family = {
    ...heroExploring,
    ...heroFates,
    ...heroSkills,
    ...heroTeams,

    // ---- growth

    HeroLevelUp(turn, { heroId, cmdHeroLevelUp }) {
        // Books are first turned into experience, then experience into levels. Levels aren't
        // raised while feeding, since feed works out the need from the level at which he started.
        const one = turn.own('CmdHero', heroId);
        const cap = highestLevel(turn.rights, turn.ref);
        // At the cap there are two reasons to stop. If the table still has experience for the next
        // level, the rank is what holds him back; if it gives 0, there is no further level.
        if (one.level >= cap) refuse(expFor(turn, one.level + 1) ? 'heroAtRankLevel' : 'heroAtTopLevel');
        if (!cmdHeroLevelUp.length) refuse('itemShort');
        for (const food of cmdHeroLevelUp) feed(turn, one, food, cap);
        // The body raises the level first and then takes off the price of the level just reached,
        // the same one that the condition compared. With 250 experience at level 4, and 100 and
        // 120 for levels 5 and 6, he gets to 6 and keeps 30.
        while (one.level < cap && one.exp >= expFor(turn, one.level + 1)) one.exp -= expFor(turn, ++one.level);
        return { infactPower: strengthen(turn, heroId) };
    },

    HeroStarUp(turn, { heroId }) {
        const one = turn.own('CmdHero', heroId);
        // The end of the table is looked at before the rank, so a hero with all stars isn't told
        // to raise his rank.
        const next = turn.ref.RefMgrheroStar.getRef('grade', one.grade + 1) ?? refuse('heroAtTopStars');
        if (one.grade >= turn.rights.maxHeroStars) refuse('heroAtRankStars');
        spend(turn, [
            { resId: heroPartId(heroId, GoodsType.heroFragment, turn.ref), number: next.expendHeroNumber },
            { resId: roleProperty.power, number: next.number },
        ]);
        one.grade++;
        return { infactPower: strengthen(turn, heroId) };
    },

    /** Up to so many grades: no more than the player's rank allows. */
    HeroSoldierGradeUp(turn, { heroId, type, num }) {
        // Types count from 1 and rows from 0; a type without a row is refused.
        const row = turn.own('CmdHero', heroId).cmdHeroSoldierInfo[type - 1] ?? refuse('notFound');
        const { RefMgrsoldierGrade } = turn.ref;
        if (num < 1 || num > BATCH) refuse('wrongNumber');
        if (num > 1) turn.need('quickSoldierUp');
        const cap = turn.rights.military_rank_level_limit;
        if (row.grade >= cap) refuse('soldiersAtRankGrade');
        // The number is cut to what the rank leaves: at grade 25 with a cap of 30, a request for
        // 10 makes 5 steps. Each grade is paid at its own price, so the next row is looked up anew
        // in every round.
        for (let left = Math.min(num, cap - row.grade); left > 0; left--) {
            const next = RefMgrsoldierGrade.getRef(['resId', 'grade'], row.resId, row.grade + 1);
            spend(turn, (next ?? refuse('soldiersAtTopGrade')).consume);
            row.grade++;
        }
        return { infactPower: strengthen(turn, heroId) };
    },

    /** Fragments make a hero. */
    HeroCompose(turn, { fragmentId }) {
        const { role, ref } = turn;
        const resId = wholeOf(fragmentId, ref);
        // Is false for goods that aren't hero fragments, so that and a missing hero both end in
        // the refusal below.
        const row = goodsType(fragmentId) === GoodsType.heroFragment && ref.RefMgrhero.getRef('resId', resId);
        if (!row || row.ignore) refuse('notFound');
        if (role.CmdHero[resId]) refuse('hasHero');
        spend(turn, [{ resId: fragmentId, number: ref.RefMgrheroQuality.getRef('quality', row.quality)!.compose }]);
        grant(turn, [{ resId, number: 1 }]);
    },

    // ---- titles

    /** A title goes from whoever wears it to the new hero, who leaves his own. */
    HeroTitleUp(turn, { heroResId, titleId }) {
        const one = turn.own('CmdHero', heroResId);
        const title = turn.own('CmdTitle', titleId);
        // Both heroes are checked, the new wearer and whoever wears the title now, because both of
        // them change.
        checkCanChange(turn, heroResId, title.heroId);
        // Two links are cut before the new one is made: the hero's old title, then the title's old
        // wearer. Without the second, two heroes would name the same title.
        if (one.titleId) takeTitleOff(turn, one.titleId);
        takeTitleOff(turn, titleId);
        one.titleId = titleId;
        // The title names its hero just as the hero names his title; both ends must be set
        // together.
        title.heroId = heroResId;
        return { infactPower: strengthen(turn, heroResId) };
    },

    HeroTitleDown(turn, { heroResId }) {
        const { titleId } = turn.own('CmdHero', heroResId);
        checkCanChange(turn, heroResId);
        if (titleId) takeTitleOff(turn, titleId);
    },

    // ---- equipment

    HeroEquipUp: (turn, { heroResId, equipCommonId }) => ({ infactPower: wear(turn, heroResId, equipCommonId) }),
    HeroEquipDown: (turn, { heroResId, equipCommonId }) => ({ infactPower: takeOff(turn, heroResId, equipCommonId) }),

    // ---- other people's heroes

    HeroInfo({ before }, { roleId, heroId }) {
        // Reads the other player's role from the state in before and changes nothing.
        const { CmdHero, CmdEquip } = before.roles[roleId] ?? refuse('noSuchPlayer');
        const cmdHero = CmdHero[heroId] ?? refuse('notFound');
        return { cmdHero, tlCmdEquip: wornBy(cmdHero, Object.values(CmdEquip)) };
    },

    HeroInfoByNpc: ({ ref }, { armyId, type }) => ({ tlCmdHero: npcHeroes(armyId, type, ref) }),
};

/** The experience that leads to a level; 0 beyond the last. */
const expFor = ({ ref }: Turn, level: number): number => ref.RefMgrheroLevel.getRef('level', level)?.exp ?? 0;

/** Gives the hero as many of the books as he needs to get to the highest level. What the last one leaves over stays with him. */
function feed(turn: Turn, one: CmdHero, { itemResId, itemNumber }: CmdHeroLevelUp, cap: number): void {
    const book = turn.ref.RefMgritem.getRef('resId', itemResId);
    // Refuses whatever isn't an experience item, and also one whose first effect is missing or 0,
    // by which need couldn't be divided.
    const worth = (book?.type === itemType.heroExp && book.effects[0]?.number) || refuse('notUsable');
    // Without this a negative number would pass through Math.min and take experience away.
    if (itemNumber < 1) refuse('wrongNumber');
    // What he already has counts against the need. With 30 experience and two levels to go at 100
    // and 120, he needs 190; books worth 100 make that 2, and 10 experience is left over once he
    // has risen.
    let need = -one.exp;
    for (let level = one.level + 1; level <= cap; level++) need += expFor(turn, level);
    // If an earlier kind of book in the same request has already filled the need, it is negative
    // here, and the lower bound of 0 keeps this kind unspent.
    const number = Math.min(itemNumber, Math.max(Math.ceil(need / worth), 0));
    spend(turn, [{ resId: itemResId, number }]);
    one.exp += number * worth;
}
