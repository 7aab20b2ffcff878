/*
 * Puts heroes at the head of march teams, takes them off again, and moves soldiers from the
 * barracks into their rows. A hero leads a team while his formationIndex in heroesInWorld is not
 * 0, and that flag is what the limit on teams counts.
 */
import { teamsAllowed } from '#app/game/model/world/teamRules';
import type { Family } from '.';
import { held, spend } from '../player/goods';
import { isAway } from '../player/heroes';
import { refuse } from '../Refusal';
import { checkLeader, leaveTeam } from '../world/teams';

/** Who leads the march teams, and with how many soldiers. */
export const heroTeams: Family = {
    HeroUpFormation(turn, { resId, oldResId }) {
        const { heroesInWorld } = turn.role;
        const { mainHeroId } = turn.own('CmdHero', resId);
        const place = heroesInWorld[resId]!;
        if (place.formationIndex) refuse('heroInTeam');
        if (mainHeroId) refuse('isGeneral');
        if (isAway(turn, resId)) refuse('heroBusy');
        // The old leader goes before the teams are counted: with 3 of 3 in use, a swap counts 2
        // and passes.
        if (oldResId) {
            checkLeader(turn, oldResId);
            leaveTeam(turn, oldResId);
        }
        const leaders = Object.values(heroesInWorld).filter(({ formationIndex }) => formationIndex);
        if (leaders.length >= teamsAllowed(turn.rights, turn.ref)) refuse('teamClosed');
        place.formationIndex = 1;
    },

    HeroDownFormation(turn, { resId }) {
        checkLeader(turn, resId);
        leaveTeam(turn, resId);
    },

    /** Fills the rows from the barracks, one hero after the other. */
    HeroSoldierEdit(turn, { tlResId }) {
        let sum = 0;
        for (const heroId of new Set(tlResId)) {
            checkLeader(turn, heroId);
            const place = turn.role.heroesInWorld[heroId]!;
            turn.own('CmdHero', heroId).cmdHeroSoldierInfo.forEach(({ resId, armyNumber }, i) => {
                const key = i ? 'secondSoldierNumber' : 'firstSoldierNumber';
                // Fills up to armyNumber as far as the barracks reach: 400 of 1000 with 350 in
                // store adds 350. An overfull row gives 0, not a negative number. The stock is
                // read anew for each row, as earlier rows have drawn on it.
                const number = Math.max(Math.min(armyNumber - place[key], Number(held(turn, resId))), 0);
                if (!number) return;
                spend(turn, [{ resId, number }]);
                place[key] += number;
                sum += number;
            });
        }
        // The sum is also 0 when every row was full already.
        if (!sum) refuse('barracksShort');
    },
};
