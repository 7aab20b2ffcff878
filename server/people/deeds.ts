import { meritBegan } from '#app/game/model/achievement/meritRules';
import { passLevel } from '#app/game/model/bounty/passRules';
import { hourAt } from '#app/utils/eventRules';
import { roll } from '../chance';
import { editionRows } from '../editions';
import { pointsOf } from '../player/taskLists';
import type { Role } from '../state';
import type { Turn } from '../Turn';

/*
 * What everybody has done since some moment at which all began anew. For people whom nobody plays it follows from their seed,
 * their power and the clock, and is written nowhere.
 */

const HOUR = 3_600_000;
/** Merit of a day, and waves beaten in the corpse invasion: so much with this power, and `bend` says how it grows with more. */
const MERIT = { perDay: 15_000, power: 200_000, bend: 1.5 };
const WAVES = { perDay: 10, power: 137_000, bend: 0.6 };

const powerOf = ({ CmdRole }: Role): number => Number(CmdRole.infactPower);

/** So many days' work: some of it is done in every hour. */
function daysOfWork({ script }: Role, from: number, to: number): number {
    let work = 0;
    for (let hour = Math.ceil(from / HOUR); hour < Math.floor(to / HOUR); hour++) {
        work += roll({ chance: 100_000 * script + hour });
    }
    return work / 12;
}

const done = ({ perDay, power, bend }: typeof MERIT, role: Role, from: number, to: number): number =>
    Math.floor(perDay * (powerOf(role) / power) ** bend * daysOfWork(role, from, to));

/** Merit that somebody has gained since it was settled last. */
export const meritOf = (role: Role, { now, calendar }: Turn): number =>
    role.script ? done(MERIT, role, meritBegan(now, calendar), now) : role.merit;

/** Waves that somebody has beaten in the corpse invasion since a moment at which all began anew. */
export const wavesOf = (role: Role, since: number, now: number): number =>
    role.script ? done(WAVES, role, since, now) : role.invasion.totalKill;

/** Somebody who does all tasks of every day is through with those of the season after so many days. */
const SEASON = 50;

/** The level of the season's pass: people whom nobody plays do some of each day's tasks, and of the season's in their time. */
export function passLevelOf({ script, pass }: Role, turn: Turn): number {
    if (!script) return pass.level;
    const { now, state, seasonDay } = turn;
    const zeal = 0.2 + 0.8 * roll({ chance: script });
    let days = 0;
    for (let day = 1; day <= seasonDay; day++) {
        const share = Math.min(zeal * (0.5 + roll({ chance: 100_000 * script + day })), 1);
        days += day < seasonDay ? share : (share * hourAt(now, state.timeZone)) / 24;
    }
    const daily = editionRows(turn, 'taskDaily').reduce((sum, row) => sum + pointsOf(row), 0);
    const season = editionRows(turn, 'season').map((row) => ({ ...row.completeCondition[0]!, points: pointsOf(row) }));
    // The last step of each duty stands last.
    const most = new Map(season.map(({ type, number = 0 }) => [type, number]));
    const done = season.filter(({ type, number = 0 }) => number <= (most.get(type)! * days) / SEASON);
    const points = done.reduce((sum, one) => sum + one.points, daily * days);
    return passLevel(points, editionRows(turn, 'bountyLevel')).level;
}
