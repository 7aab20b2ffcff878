/*
 * Answers a player's requests about the tournament: enrolling, lining up heroes, looking at
 * groups, worshipping the champions and betting. What concerns the player alone lies in
 * role.tournament, the cup and its champions in the world's state. Whatever changes something
 * needs the tournament rank first, while the top three and the groups can be read without it. A
 * bet carries the edition it was made in, so one from an earlier tournament neither shows nor
 * blocks a new one.
 */
import { DAY, dayStart } from '#app/utils/dayRules';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { editionOf, GROUP_ROUNDS, takesBets } from '#app/game/model/tournament/tournamentRules';
import { grant, spend } from '../player/goods';
import { chosen } from '../modes/lineUps';
import { refuse } from '../Refusal';
import { canEnrol, canLineUp, enrol, hasTournamentRank, isEnrolled } from '../modes/tournament';
import { groupOf, groupsOfPlayer, placesNow } from '../modes/tournamentFights';
import type { Turn } from '../Turn';
import type { Family } from '.';

/** Whether somebody takes part, as the wire has it. */
const [NO, ENROLLED, LINED_UP] = [0, 1, 2];

export const tournament: Family = {
    TournamentTopThree(turn) {
        const { role, calendar, before, now, ref } = turn;
        const { heroes, worshipTime } = role.tournament;
        // An enrolled player counts as ENROLLED while line-ups are open and as LINED_UP once they
        // are closed, whether or not he has sent one. An empty place, or a hero he doesn't have,
        // shows a power of 0.
        return {
            tlCmdTournamentRoleInfo: before.world.champions,
            worshipTime,
            isApply: isEnrolled(turn) ? (canLineUp(turn) ? ENROLLED : LINED_UP) : NO,
            periodTime: editionOf(now, calendar, ref),
            roundLocation: groupsOfPlayer(turn),
            heroIds: heroes,
            power: heroes.map((id) => Number(role.CmdHero[id]?.infactPower ?? 0)),
        };
    },

    TournamentSignUp(turn) {
        needRank(turn);
        // Comes before the check of the hour, so somebody enrolled hears that and not that he is
        // late.
        if (isEnrolled(turn)) refuse('isEnrolled');
        if (!canEnrol(turn)) refuse('enrolTime');
        enrol(turn);
        return { flag: 1 };
    },

    TournamentTactics(turn, { heroIds }) {
        needRank(turn);
        if (!canLineUp(turn)) refuse('lineUpTime');
        // Heroes left from before are enough: such a player may change his line-up without being
        // enrolled.
        if (!isEnrolled(turn) && !turn.role.tournament.heroes.length) refuse('notEnrolled');
        // Places beyond those open now are cut off. Zeros are empty places: [5, 0, 7] is checked
        // as heroes 5 and 7 in three places, but stored with its gap, so that each hero keeps his
        // position.
        const lineUp = heroIds.slice(0, placesNow(turn));
        chosen(turn, lineUp.filter(Boolean), lineUp.length);
        turn.role.tournament.heroes = lineUp;
    },

    TournamentGroup(turn, { round, id }) {
        const { players, battles } = groupOf(turn, round, id);
        const { wager } = turn.role.tournament;
        // In the finals the player sees on whom he has bet.
        const isOpen = round > GROUP_ROUNDS && wager?.edition === turn.before.world.tournament!.edition;
        // Spreading `false` adds nothing, so without a bet in this edition both fields are absent
        // and not 0.
        return {
            tlCmdTournamentRoleInfo: players,
            tlCmdTournamentBattleInfo: battles,
            ...(isOpen && { roleId: wager.roleId, number: wager.number }),
        };
    },

    TournamentWorship(turn) {
        const { role, state, now, ref } = turn;
        needRank(turn);
        // The champions stay after their tournament, so they can be worshipped on later days too.
        if (!state.world.champions.length) refuse('notOpen');
        const day = dayStart(now, state.timeZone);
        const last = role.tournament.worshipTime;
        // Once per calendar day of the game's time zone, not once in 24 hours: after worship at
        // 23:50 the next is possible at 0:00.
        if (last >= day && last < day + DAY) refuse('hasWorshipped');
        role.tournament.worshipTime = now;
        return { tlCmdGoods: grant(turn, ref.RefMgrtournamentConfig.getRef('key', 'worshipReward').value) };
    },

    TournamentWager(turn, { roleId, number }) {
        needRank(turn);
        const { role, ref, before, now, calendar } = turn;
        if (!takesBets(now, calendar, ref)) refuse('betTime');
        const cup = before.world.tournament ?? refuse('notOpen');
        // `rounds` counts from 0, so this index is the first round after the groups, with the last
        // eight in it. While that round doesn't exist, every bet is refused here.
        if (!cup.rounds[GROUP_ROUNDS]?.players.includes(roleId)) refuse('betOnLastEight');
        // One bet per edition. A bet from an earlier one doesn't match and is overwritten below.
        if (role.tournament.wager?.edition === cup.edition) refuse('hasBet');
        const most = ref.RefMgrtournamentConfig.getRef('key', 'diamondMax').value;
        if (number < 1 || number > most) refuse('wrongNumber');
        // Comes after all the checks, so a refused bet costs nothing.
        spend(turn, [{ resId: roleProperty.diamond, number }]);
        role.tournament.wager = { edition: cup.edition, roleId, number };
    },
};

function needRank(turn: Turn): void {
    if (!hasTournamentRank(turn, turn.role)) refuse('tournamentClosed');
}
