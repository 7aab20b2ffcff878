import { BattleFightType } from '#app/game/model/battle/battleRules';
import { newHero, NO_MEANS } from '#app/game/model/hero/newHeroRules';
import type { CmdTestArmy } from '#protobuf/messages';
import { refuse } from '../Refusal';
import { newRole } from '../state';
import type { Turn } from '../Turn';
import type { Fighter } from './Fighter';
import type { LineUp, Sides } from './fight';
import { fighterOf } from './fighterOf';
import { beginBattle } from './liveBattles';

/* Battles that developers put together. */

/** Heroes of the tables against each other; those who attack do so in the player's name. */
export function testSides(turn: Turn, armies: readonly CmdTestArmy[]): Sides {
    const side = (type: BattleFightType): LineUp => {
        const own = armies.filter(({ attackType }) => attackType === type);
        if (!own.length) refuse('请选择英雄');
        return { force: forceOf(turn, type), heroes: own.map((army, i) => testFighter(turn, army, i)) };
    };
    return [side(BattleFightType.atk), side(BattleFightType.def)];
}

/** A battle for a city between the first heroes of the tables, some on each side, that begins in a few seconds. */
export function beginTestBattle(turn: Turn, cityId: number, number: number): void {
    const heroes = turn.ref.RefMgrhero.getRefAll().slice(0, Math.min(Math.max(number, 1), 10));
    const [atk, def] = [BattleFightType.atk, BattleFightType.def].map((attackType) =>
        heroes.map(({ resId }) => ({ resId, attackType, skillResId: [], level: 30, grade: 30, evolute: false })),
    );
    beginBattle(turn, cityId, testSides(turn, [...atk!, ...def!]), turn.now + 10_000);
}

/** The player's own force, and the next one. */
const forceOf = ({ role }: Turn, type: BattleFightType): number =>
    type === BattleFightType.atk ? role.CmdRole.force : (role.CmdRole.force % 3) + 1;

/** A hero as strong as his level and grade make him, with the skills that are asked for, or else his own. */
function testFighter(turn: Turn, army: CmdTestArmy, i: number): Fighter {
    const { resId, attackType, skillResId, level, grade, evolute } = army;
    const { ref, role } = turn;
    const rows = [
        ref.RefMgrhero.getRef('resId', resId),
        ref.RefMgrheroLevel.getRef('level', level),
        ref.RefMgrheroStar.getRef('grade', grade),
        ...skillResId.map((id) => ref.RefMgrskill.getRef('resId', id)),
    ];
    if (rows.includes(undefined)) refuse('没有找到该对象');
    const { id, name } = role.CmdRole;
    const isOwn = attackType === BattleFightType.atk;
    const owner = newRole(isOwn ? id : -1 - i, isOwn ? name : '', forceOf(turn, attackType), 0);
    owner.CmdHero[resId] = { ...newHero(resId, NO_MEANS, ref), level, grade, evolute };
    const fighter = fighterOf(owner, resId, turn, true);
    return skillResId.length ? { ...fighter, skills: skillResId } : fighter;
}
