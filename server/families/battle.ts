/*
 * Answers requests about battles in three groups: those under way for a city, those that are over,
 * and trial fights for developers. Live ones are looked up by city and number and shown as far as
 * the clock allows. The others build two sides of fighters, have doBattle fight them out at once
 * and send its report. Finished battles are found again by number, first among the tournament's
 * and then among the rest.
 */
import { NOBODY } from '#app/game/model/world/cityRules';
import type { Family } from '.';
import { battleAgain, doBattle } from '../battle/battles';
import type { LineUp } from '../battle/fight';
import { fighterOf } from '../battle/fighterOf';
import { battlePlace } from '../world/beasts';
import { battleAt, beatDrum, killRank, watchBattle } from '../battle/liveBattles';
import { npcFighter } from '../battle/npcFighter';
import { showcase } from '../battle/showcase';
import { testSides } from '../battle/testBattles';
import { tryLine } from '../modes/line';
import { refuse } from '../Refusal';
import { tournamentReport } from '../modes/tournamentFights';
import type { Turn } from '../Turn';

/** The weakest of the dead. */
const EASY_PREY = 10_001;

export const battle: Family = {
    // ---- battles that go on for a while

    BattleReport(turn, { cityId, batchIndex, battleId }) {
        const battle = battleAt(turn, cityId, battleId);
        const cmdBattleWrap = battle && watchBattle(turn, cityId, batchIndex, battle);
        // Without a battle the start is 0. The server's time goes along so that the wait can be
        // worked out from the difference, whatever the player's own clock says.
        return { cmdBattleWrap, startTime: battle?.startTime ?? 0, serverTime: turn.now };
    },

    BattleBeatDrum: (turn, { cityId }) => beatDrum(turn, cityId),

    BattleRank(turn, { cityId }) {
        const tlCmdBattleKillRank = killRank(turn, battlePlace(turn, cityId));
        const own = tlCmdBattleKillRank.find(({ roleId }) => roleId === turn.roleId);
        // Whoever isn't in the ranking gets place 0 and no kills.
        return { tlCmdBattleKillRank, myIndex: own?.index ?? 0, myKill: own?.kill ?? 0 };
    },

    // ---- battles that are over

    BattleReportInfo: (turn, { battleId }) => ({
        tlCmdBattleWrap: tournamentReport(turn, battleId) ?? battleAgain(turn, battleId),
    }),

    /** The tutorial's battle: the player's heroes against as many dead, whom they beat. */
    BattleGuide(turn, { heroResId }) {
        const { roleNow: role, ref } = turn;
        // A hero named twice fights once, and the number of dead follows from this list.
        const heroes = [...new Set(heroResId)].map((id) => {
            turn.own('CmdHero', id);
            return fighterOf(role, id, turn, true);
        });
        if (!heroes.length) refuse('chooseHero');
        // The dead get the ids -1, -2, -3 and so on, which differ from each other and can't be
        // taken for a hero's.
        const dead = heroes.map((_, i) => npcFighter(ref, ref.RefMgrarmy.getRef('id', EASY_PREY)!, -1 - i));
        const sides = [
            { force: role.CmdRole.force, heroes },
            { force: NOBODY, heroes: dead },
        ] as const;
        return { tlCmdBattleWrap: doBattle(turn, sides).report() };
    },

    // ---- for developers

    /** Without armies: the battle that shows everything. */
    BattleTest(turn, { tlCmdTestArmy }) {
        onlyForDevelopers(turn);
        if (!tlCmdTestArmy.length) return { tlCmdBattleWrap: showcase(turn.ref) };
        return { tlCmdBattleWrap: doBattle(turn, testSides(turn, tlCmdTestArmy)).report() };
    },

    BattlePveTest(turn, { sectionId }) {
        onlyForDevelopers(turn);
        return { result: tryLine(turn, sectionId) };
    },

    /** All heroes of one player against all of another. */
    BattleRoleTest(turn, { atkRoleId, defRoleId }) {
        onlyForDevelopers(turn);
        // Gathers a player's heroes into one side. An unknown player is refused, and so is one
        // without heroes, since there would be nobody to fight.
        const side = (roleId: number): LineUp => {
            const role = turn.before.roles[roleId] ?? refuse('notFound');
            const heroes = Object.keys(role.CmdHero).map((id) => fighterOf(role, Number(id), turn, true));
            return heroes.length ? { force: role.CmdRole.force, heroes } : refuse('chooseHero');
        };
        const sides = [side(atkRoleId), side(defRoleId)] as const;
        // The other way to name a winner, which readers have to know too.
        const byForce = sides[0].force !== sides[1].force;
        // If both sides belong to one force, its number would fit either, so the winner is named
        // by force only when they differ.
        return { tlCmdBattleWrap: doBattle(turn, sides).report({ byForce }) };
    },
};

function onlyForDevelopers({ session }: Turn): void {
    // A turn without a session is refused as well.
    if (!session?.gm) refuse('noRight');
}
