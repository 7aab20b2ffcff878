import type { RequestMsg } from '#framework/net/RequestMsg';
import { DI } from '#app/controller/DI';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import {
    RequestBattleReportInfo,
    RequestBattleRoleTest,
    RequestBattleTest,
} from '#app/generated/requestMsg/RequestBattleMsg';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import type { CmdBattleWrap, CmdTestArmy } from '#protobuf/messages';

const show = ({ tlCmdBattleWrap }: { tlCmdBattleWrap: CmdBattleWrap[] }): void =>
    void DI.CtrlMgr.getCtrlBattle((ctrl) => ctrl.showBattle(enumBattleType.test, tlCmdBattleWrap));

const army = (attackType: BattleFightType, resId = 0, skill = 0, level = 1, grade = 0): CmdTestArmy => ({
    attackType,
    resId,
    skillResId: skill ? [skill] : [],
    level,
    grade,
    evolute: false,
});

/** Battles that the server fights out at once, and the requests that ask for them. */
const requests: Record<string, (words: number[]) => RequestMsg> = {
    /** Two heroes, their skills, their levels, their grades. */
    battle([atk, def, atkSkill, defSkill, atkLevel, defLevel, atkGrade, defGrade]) {
        const tlCmdTestArmy = [
            army(BattleFightType.atk, atk, atkSkill, atkLevel, atkGrade),
            army(BattleFightType.def, def, defSkill, defLevel, defGrade),
        ];
        return new RequestBattleTest({ tlCmdTestArmy }, null, show);
    },
    battleplayer: ([atkRoleId = 0, defRoleId = 0]) => new RequestBattleRoleTest({ atkRoleId, defRoleId }, null, show),
    CmdBattleReportInfoReqMsg: ([id]) => new RequestBattleReportInfo({ battleId: String(id) }, null, show),
};

/** Carries out a developers' command that ends in the replay of a battle; false when it is none. */
export async function runBattleCommand(line: string): Promise<boolean> {
    const [name = '', ...words] = line.split(/\s+/);
    return Object.hasOwn(requests, name) && DI.Net.send(requests[name]!(words.map(Number)));
}

/** Shows the battle for a city that a command has just begun; false when it was another one. */
export function watchBegunBattle(line: string): boolean {
    const [, cityId] = /^battlecity\s+(\d+)/.exec(line) ?? [];
    if (cityId) void DI.CtrlMgr.getCtrlBattle((ctrl) => void ctrl.showBattleCity(Number(cityId)));
    return !!cityId;
}
