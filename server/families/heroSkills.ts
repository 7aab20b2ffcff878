/*
 * Lets heroes learn, raise and forget skills, and choose, raise and reset tactics. A skill request
 * finds its slot with slotOf, a tactic request its record with tacticOf; both hand back the object
 * that the handler then edits in place. Prices come from the row of the level or grade to be
 * reached, and refunds are worked out before the record is emptied. A slot holds commonId and
 * level, and their sum is the id of the skill's current row.
 */
import { isSlotOpen, hasStudied, lackingFor, slotsWith, teachable } from '#app/game/model/hero/heroSkillRules';
import { bornWith, skillRefund, tacticsRefund } from '#app/game/model/hero/refundRules';
import { TACTICS_RANK } from '#app/game/model/hero/tacticsRules';
import { enumCondition, roleProperty } from '#app/generated/refGen/RefEnum';
import type { CmdHero, CmdHeroSkillInfo, CmdHeroStrategyInfo } from '#protobuf/messages';
import type { Family } from '.';
import { count } from '../player/counts';
import { grant, spend } from '../player/goods';
import { isAway, strengthen } from '../player/heroes';
import { refuse } from '../Refusal';
import type { Turn } from '../Turn';

/** What heroes learn and forget, and the tactics that they bring. */
export const heroSkills: Family = {
    HeroSkillLevelUp(turn, { heroId, skillId, type }) {
        const one = turn.own('CmdHero', heroId);
        // With commonId 1000 and level 3 the request has to name 1003. A request that still names
        // an older level finds no slot and is refused.
        const slot = slotOf(one, type, ({ commonId, level }) => commonId > 0 && commonId + level === skillId);
        checkOpen(turn, one, type, slot);
        // Rows of a skill follow each other, so 1003 leads to 1004. If that row is absent or
        // belongs to another skill, the top is reached.
        const next = turn.ref.RefMgrskill.getRef('resId', skillId + 1);
        if (next?.commonId !== slot.commonId) refuse('skillAtTop');
        if (slot.level >= turn.rights.maxSkillLevel) refuse('skillAtRankLevel');
        spend(turn, next.consume);
        slot.level++;
        count(turn, enumCondition.skillLevels);
        return { skillId: next.resId, infactPower: strengthen(turn, heroId) };
    },

    /** `skillId` is any row of the skill: he begins with the first level. */
    HeroSkillLearn(turn, { heroId, skillId, type, index }) {
        const one = turn.own('CmdHero', heroId);
        const slot = slotOf(one, type, (other) => other.index === index);
        // Any level's row leads to the same commonId, which is what the teachable rows carry as
        // resId. An unknown skillId gives undefined and ends as notTeachable.
        const commonId = turn.ref.RefMgrskill.getRef('resId', skillId)?.commonId;
        if (slot.commonId) refuse('slotTaken');
        checkOpen(turn, one, type, slot);
        const row = teachable(one, type, turn.ref).find(({ resId }) => resId === commonId) ?? refuse('notTeachable');
        if (lackingFor(one, row, turn.ref).length) refuse('cannotLearn');
        // The row after the commonId is level 1, and its consume is the price of learning.
        spend(turn, turn.ref.RefMgrskill.getRef('resId', row.resId + 1)!.consume);
        Object.assign(slot, { commonId: row.resId, level: 1 });
        // Learning counts towards the same condition as raising a skill by one level.
        count(turn, enumCondition.skillLevels);
        strengthen(turn, heroId);
    },

    /** All that was paid for the skill comes back. */
    HeroSkillReset(turn, { heroId, skillId, type, hasItem }) {
        const { ref, rights } = turn;
        if (!rights.resetSkill) refuse('forgettingClosed');
        const one = turn.own('CmdHero', heroId);
        const slot = slotOf(one, type, ({ commonId, level }) => commonId > 0 && commonId + level === skillId);
        if (bornWith(heroId, ref).includes(slot.commonId)) refuse('bornSkill');
        checkHome(turn, heroId);
        const { RefMgrgameConfig: config } = ref;
        // The fee goes before the refund arrives, so what comes back cannot be used to pay it.
        spend(turn, [
            hasItem
                ? { resId: config.getRef('key', 'heroSkillResetItemId').value, number: 1 }
                : { resId: roleProperty.diamond, number: config.getRef('key', 'heroSkillResetDiamond').value },
        ]);
        // skillRefund reads skill and level from the slot, so it has to run before the slot is
        // emptied.
        const tlCmdGoods = grant(turn, skillRefund(heroId, slot, ref));
        Object.assign(slot, { commonId: 0, level: 0 });
        strengthen(turn, heroId);
        return { tlCmdGoods };
    },

    // ---- tactics

    HeroStrategySelect(turn, { heroId, strategyId, cancel }) {
        const chosen = tacticOf(turn, heroId, strategyId);
        if (isAway(turn, heroId)) refuse('tacticInUse');
        // Clearing all of them first keeps at most one tactic selected. The chosen one is in this
        // list too, so its own flag has to be set afterwards; with cancel, none stays selected.
        for (const one of turn.own('CmdHero', heroId).tlCmdHeroStrategyInfo) one.select = false;
        chosen.select = !cancel;
        return { infactPower: strengthen(turn, heroId) };
    },

    HeroStrategyLevelUp(turn, { heroId, strategyId }) {
        const one = tacticOf(turn, heroId, strategyId);
        // A tactic at level 4 looks for the row of level 5. That row also names the grade it
        // needs: if it says 2 and the tactic has grade 1, the grade must rise first.
        const next = turn.ref.RefMgrstrategy.getRef(['id', 'level'], strategyId, one.level + 1);
        if (!next) refuse('tacticAtTopLevel');
        if (next.grade > one.grade) refuse('tacticNeedsGrade');
        spend(turn, next.consume);
        one.level++;
        return { infactPower: strengthen(turn, heroId) };
    },

    /** The better the grade, the more heroes of the player have to know the tactic. */
    HeroStrategyGradeUp(turn, { heroId, strategyId }) {
        const { role, ref } = turn;
        const one = tacticOf(turn, heroId, strategyId);
        const next = ref.RefMgrstrategyGrade.getRef(['id', 'grade'], strategyId, one.grade + 1);
        if (!next) refuse('tacticAtTopGrade');
        // Goes by what the reference table lets each hero know, not by whether he has raised the
        // tactic. The hero himself counts, so a need of 3 means two others.
        const knowing = Object.keys(role.CmdHero).filter((id) =>
            ref.RefMgrhero.getRef('resId', id)!.strategys.includes(strategyId),
        );
        if (knowing.length < next.number) refuse('tacticNeedsHeroes', next.number);
        spend(turn, next.consume);
        one.grade++;
        return { infactPower: strengthen(turn, heroId) };
    },

    // One fee covers all tactics of the hero. With the list empty, tacticOf starts each of them
    // again at level 0 and grade 1, unselected.
    HeroStrategyReset(turn, { heroId }) {
        const one = turn.own('CmdHero', heroId);
        const back = tacticsRefund(one, turn.ref);
        if (!back.length) refuse('noTactics');
        if (isAway(turn, heroId)) refuse('tacticInUse');
        spend(turn, turn.ref.RefMgrgameConfig.getRef('key', 'strategyResetConsume').value);
        one.tlCmdHeroStrategyInfo = [];
        return { tlCmdGoods: grant(turn, back), infactPower: strengthen(turn, heroId) };
    },
};

/**
 * Returns the first slot of this type that fits, or refuses, so callers never have to handle a
 * missing slot.
 */
const slotOf = (hero: CmdHero, type: number, isMeant: (slot: CmdHeroSkillInfo) => boolean): CmdHeroSkillInfo =>
    slotsWith(hero, type).find(isMeant) ?? refuse('notFound');

function checkOpen(turn: Turn, hero: CmdHero, type: number, slot: CmdHeroSkillInfo): void {
    const { state, ref, rights, roleNow } = turn;
    // The sixth slot needs both the second season and the player's right to it; isSlotOpen weighs
    // this together with the studied techs.
    const more = {
        hasSixth: state.season > 1 && rights.sixthSkill,
        hasStudied: hasStudied(Object.values(roleNow.CmdTech), ref),
    };
    if (!isSlotOpen(hero, type, slot, more, ref)) refuse('slotClosed');
}

function checkHome(turn: Turn, heroId: number): void {
    if (isAway(turn, heroId)) refuse('heroAway');
}

/** One of the hero's tactics: as long as nothing was done with it, he knows it at level 0. */
function tacticOf(turn: Turn, heroId: number, id: number): CmdHeroStrategyInfo {
    const { role, ref, rights } = turn;
    const hero = turn.own('CmdHero', heroId);
    if (role.CmdRole.militaryRank < TACTICS_RANK || !rights.strategy) refuse('tacticsClosed');
    if (!ref.RefMgrhero.getRef('resId', heroId)!.strategys.includes(id)) refuse('notFound');
    const known = hero.tlCmdHeroStrategyInfo;
    // Records are made on first use, after the checks above, so a tactic the hero cannot know
    // never enters his list.
    if (!known.some((one) => one.id === id)) known.push({ id, level: 0, grade: 1, select: false });
    return known.find((one) => one.id === id)!;
}
