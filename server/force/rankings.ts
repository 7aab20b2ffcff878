import type { CmdRankKill, CmdRankPower } from '#protobuf/messages';
import type { Role } from '../state';
import type { Turn } from '../Turn';
import { citiesNow } from '../world/worldCities';
import { loginOutTime } from './members';

/** How strong somebody is, or what he has done. */
export type Feat = 'power' | 'kills' | 'losses';

const valueOf = ({ CmdRole, kills, losses }: Role, feat: Feat): number =>
    ({ power: Number(CmdRole.infactPower), kills, losses })[feat];

/** The strongest first. */
export const byPower = (a: Role, b: Role): number =>
    valueOf(b, 'power') - valueOf(a, 'power') || a.CmdRole.id - b.CmdRole.id;

/** Some players in their order, as all rankings of people show them: with the city that somebody governs, and since when he is away. */
export function ranked(turn: Turn, roles: readonly Role[], feat: Feat): Required<CmdRankKill>[] {
    const castles = new Map(
        Object.values(citiesNow(turn)).flatMap(({ id, tlCmdWorldCityCastellan }) =>
            tlCmdWorldCityCastellan.map(({ roleId }) => [roleId, id] as const),
        ),
    );
    return roles
        .map((role) => ({ role, value: valueOf(role, feat) }))
        .toSorted((a, b) => b.value - a.value || a.role.CmdRole.id - b.role.CmdRole.id)
        .map(({ role, value }, i) => {
            const { id: roleId, name, avatar, nobility, force } = role.CmdRole;
            const cityId = castles.get(roleId) ?? 0;
            return {
                index: i + 1,
                roleId,
                name,
                avatar,
                value,
                nobility,
                cityId,
                force,
                loginOutTime: loginOutTime(turn, role),
            };
        });
}

/** A row of a ranking by power, whose amount is a text. */
export const inPower = ({ value, ...row }: CmdRankKill): CmdRankPower => ({
    ...{ name: '', avatar: '' },
    ...row,
    value: String(value),
});
