import { BattleFightType } from '#app/game/model/battle/battleRules';
import { newHero, NO_MEANS } from '#app/game/model/hero/newHeroRules';
import type { RefBase } from '#app/generated/refGen/RefBase';
import type { CmdTestArmy } from '#protobuf/messages';
import { refuse } from '../Refusal';
import { newRole, type Role } from '../state';
import type { Turn } from '../Turn';
import type { LineUp, Sides } from './fight';
import { fighterOf } from './fighterOf';
import { beginBattle } from './liveBattles';

/* Battles that developers put together. */

/** Heroes of the tables against each other; those who attack do so in the player's name. */
export function testSides(turn: Turn, armies: readonly CmdTestArmy[]): Sides {
    const { id, name, force } = turn.role.CmdRole;
    const of = (type: BattleFightType) => armies.filter(({ attackType }) => attackType === type);
    return [
        testLineUp(turn.ref, newRole(id, name, force, 0), of(BattleFightType.atk)),
        testLineUp(turn.ref, newRole(-1, '', (force % 3) + 1, 0), of(BattleFightType.def)),
    ];
}

/** A battle for a city between the first heroes of the tables, some on each side, that begins in a few seconds. */
export function beginTestBattle(turn: Turn, cityId: number, number: number): void {
    const heroes = turn.ref.RefMgrhero.getRefAll().slice(0, Math.min(Math.max(number, 1), 10));
    const [atk, def] = [BattleFightType.atk, BattleFightType.def].map((attackType) =>
        heroes.map(({ resId }) => ({ resId, attackType, skillResId: [], level: 30, grade: 30, evolute: false })),
    );
    beginBattle(turn, cityId, testSides(turn, [...atk!, ...def!]), turn.now + 10_000);
}

/** Heroes as strong as their levels and grades make them, with the skills that are asked for, or else their own. */
function testLineUp(ref: RefBase, owner: Role, armies: readonly CmdTestArmy[]): LineUp {
    if (!armies.length) refuse('chooseHero');
    for (const { resId, skillResId, level, grade, evolute } of armies) {
        const rows = [
            ref.RefMgrhero.getRef('resId', resId),
            ref.RefMgrheroLevel.getRef('level', level),
            ref.RefMgrheroStar.getRef('grade', grade),
            ...skillResId.map((id) => ref.RefMgrskill.getRef('resId', id)),
        ];
        if (rows.includes(undefined)) refuse('notFound');
        if (owner.CmdHero[resId]) refuse('heroInTeam');
        owner.CmdHero[resId] = { ...newHero(resId, NO_MEANS, ref), level, grade, evolute };
    }
    const heroes = armies.map(({ resId, skillResId }) => {
        const fighter = fighterOf(owner, resId, { ref, state: { season: 1 } }, true);
        return skillResId.length ? { ...fighter, skills: skillResId } : fighter;
    });
    return { force: owner.CmdRole.force, heroes };
}
