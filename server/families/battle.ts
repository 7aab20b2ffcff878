import type { Family } from '.';
import { battleAgain, doBattle } from '../battle/battles';
import type { LineUp } from '../battle/fight';
import { fighterOf } from '../battle/fighterOf';
import { beatDrum, killRank, watchBattle } from '../battle/liveBattles';
import { showcase } from '../battle/showcase';
import { testSides } from '../battle/testBattles';
import { tryLine } from '../line';
import { refuse } from '../Refusal';
import type { Turn } from '../Turn';

export const battle: Family = {
    // ---- battles that go on for a while

    BattleReport(turn, { cityId, batchIndex }) {
        const startTime = turn.before.world.liveBattles[cityId]?.startTime ?? 0;
        return { cmdBattleWrap: watchBattle(turn, cityId, batchIndex), startTime, serverTime: turn.now };
    },

    BattleBeatDrum: (turn, { cityId }) => beatDrum(turn, cityId),

    BattleRank(turn, { cityId }) {
        const tlCmdBattleKillRank = killRank(turn, cityId);
        const own = tlCmdBattleKillRank.find(({ roleId }) => roleId === turn.roleId);
        return { tlCmdBattleKillRank, myIndex: own?.index ?? 0, myKill: own?.kill ?? 0 };
    },

    // ---- battles that are over

    BattleReportInfo: (turn, { battleId }) => ({ tlCmdBattleWrap: battleAgain(turn, battleId) }),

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
        const side = (roleId: number): LineUp => {
            const role = turn.before.roles[roleId] ?? refuse('没有找到该对象');
            const heroes = Object.keys(role.CmdHero).map((id) => fighterOf(role, Number(id), turn, true));
            return heroes.length ? { force: role.CmdRole.force, heroes } : refuse('请选择英雄');
        };
        return { tlCmdBattleWrap: doBattle(turn, [side(atkRoleId), side(defRoleId)]).report() };
    },
};

function onlyForDevelopers({ session }: Turn): void {
    if (!session?.gm) refuse('权限不足');
}
