import type { CmdRankKill, CmdRankPower } from '#protobuf/messages';
import { meritOf, passLevelOf } from '../people/deeds';
import type { Role } from '../state';
import type { Turn } from '../Turn';
import { citiesNow } from '../world/worldCities';
import { everybody, loginOutTime } from './members';

/** How strong somebody is, or what he has done. */
const feats = {
    power: ({ CmdRole }: Role) => Number(CmdRole.infactPower),
    kills: ({ kills }: Role) => kills,
    losses: ({ losses }: Role) => losses,
    merit: meritOf,
    built: ({ built }: Role) => built,
    /** The section of the defence line that he fights for. */
    line: ({ line }: Role) => line.sectionId,
    /** The level of the season pass. */
    pass: passLevelOf,
};
export type Feat = keyof typeof feats;

/** The strongest first. */
export const byPower = (a: Role, b: Role): number => feats.power(b) - feats.power(a) || a.CmdRole.id - b.CmdRole.id;

/** All who have done something, in their order. */
export const rankedBy = (turn: Turn, feat: Feat, among = everybody(turn)): Required<CmdRankKill>[] =>
    ranked(turn, among, feat).filter(({ value }) => value);

/** Some players in their order, as all rankings of people show them: with the city that somebody governs, and since when he is away. */
export function ranked(turn: Turn, roles: readonly Role[], feat: Feat): Required<CmdRankKill>[] {
    const castles = new Map(
        Object.values(citiesNow(turn)).flatMap(({ id, tlCmdWorldCityCastellan }) =>
            tlCmdWorldCityCastellan.map(({ roleId }) => [roleId, id] as const),
        ),
    );
    return roles
        .map((role) => ({ role, value: feats[feat](role, turn) }))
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
    name: '',
    avatar: '',
    ...row,
    value: String(value),
});
