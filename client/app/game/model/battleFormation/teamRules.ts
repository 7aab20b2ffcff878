import type { CmdHeroWorld } from '#protobuf/messages';

type Change = Pick<CmdHeroWorld, 'resId' | 'formationIndex'>;

/**
 * The leaders of the march teams in their order, after some heroes have joined or left them: who comes as another goes takes
 * his place, all others come last. The server and each of the player's devices reckon alike.
 */
export function teamsAfter(teams: readonly number[], changed: readonly Change[]): number[] {
    const coming = changed.filter(({ resId, formationIndex }) => formationIndex && !teams.includes(resId));
    const going = new Set(changed.filter(({ formationIndex }) => !formationIndex).map(({ resId }) => resId));
    const kept = teams.flatMap((resId) => (going.has(resId) ? (coming.shift()?.resId ?? []) : resId));
    return [...kept, ...coming.map(({ resId }) => resId)];
}
