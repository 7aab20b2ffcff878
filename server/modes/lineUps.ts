import { current, isDraft } from 'immer';
import type { CmdHero } from '#protobuf/messages';
import type { LineUp } from '../battle/fight';
import { fighterOf } from '../battle/fighterOf';
import { refuse } from '../Refusal';
import type { Role } from '../state';
import type { Turn } from '../Turn';

/* Who fights in the contests. They cost no soldiers: everybody comes with full rows, also from a march. */

/** Anybody's role, only to read. */
export function roleOf({ state }: Turn, roleId: number): Role {
    const role = state.roles[roleId]!;
    return isDraft(role) ? current(role) : role;
}

/** What a line-up is worth, as lists show it. */
export const powerOf = (heroes: readonly CmdHero[]): string =>
    String(heroes.reduce((sum, { infactPower }) => sum + BigInt(infactPower), 0n));

/** Hero ids by place; 0 where nobody stands. */
export function playersSide(turn: Turn, roleId: number, heroIds: readonly number[]): LineUp {
    const role = roleOf(turn, roleId);
    const heroes = heroIds.map((id) => (id ? fighterOf(role, id, turn, true) : undefined));
    return { force: role.CmdRole.force, heroes };
}

/** The heroes of a request, checked. */
export function chosen(turn: Turn, heroIds: readonly number[], most: number): CmdHero[] {
    if (!heroIds.length) refuse('lineUpEmpty');
    if (heroIds.length > most || new Set(heroIds).size < heroIds.length) refuse('lineUpWrong');
    return heroIds.map((id) => turn.own('CmdHero', id));
}
