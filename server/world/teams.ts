import { refuse } from '../Refusal';
import { grant } from '../player/goods';
import { isAway } from '../player/heroes';
import type { Turn } from '../Turn';

/* The march teams: each has a hero who leads it, with his soldiers. */

/** Refuses unless the hero leads a team that has nothing else to do. */
export function checkLeader(turn: Turn, heroId: number): void {
    turn.own('CmdHero', heroId);
    if (!turn.role.heroesInWorld[heroId]!.formationIndex) refuse('noTeam');
    if (isAway(turn, heroId)) refuse('heroBusy');
}

/** The hero is in the main city again, and his soldiers are in the barracks. */
export function leaveTeam(turn: Turn, heroId: number): void {
    const place = turn.role.heroesInWorld[heroId]!;
    const numbers = [place.firstSoldierNumber, place.secondSoldierNumber];
    grant(
        turn,
        turn.role.CmdHero[heroId]!.cmdHeroSoldierInfo.map(({ resId }, i) => ({ resId, number: numbers[i]! })),
    );
    Object.assign(place, { formationIndex: 0, firstSoldierNumber: 0, secondSoldierNumber: 0, cityId: 0 });
}
