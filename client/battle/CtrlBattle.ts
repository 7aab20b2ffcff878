import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import { RequestBattleReport } from '#app/generated/requestMsg/RequestBattleMsg';
import { RequestWorldSelectMonsterBattle } from '#app/generated/requestMsg/RequestWorldMsg';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import type { CmdBattleBanditRspMsg, CmdBattleReportRspMsg, CmdBattleWrap } from '#protobuf/messages';
import type { BattleInitParams, BattleParam } from './battleParams';
import { BattleKillRank } from './LayerBattleKillRank';
import { BattleUIChat } from './LayerBattleUIChat';
import { Battle } from './SceneBattle';

/** Asks for a pair of a battle that still goes on; without a number for the present one. */
type Ask = (batchIndex?: number, battleId?: string, how?: 'quietly') => Promise<CmdBattleReportRspMsg | null>;

/** Whether the player's heroes fight in a city, or will as soon as the next battle there begins. */
function hasFightersAt(cityId: number): boolean {
    const { ModelHero, ModelMarch, ModelRole } = DI.ModelMgr;
    const { state, force, tlForce } = DI.CacheMgr.getCmdWorldCity(cityId)!;
    return (
        !!state &&
        [force, ...tlForce].includes(ModelRole.CmdRole.force) &&
        ModelHero.getFormationHero(cityId).some(
            (hero) => ModelHero.hadSoldier(hero) && !ModelMarch.checkIsSelfHeroInMarch(hero),
        )
    );
}

/** The one door to the replays of battles. */
export class CtrlBattle extends CtrlBehavior {
    static override readonly __cname = 'CtrlBattle';

    readonly battle = this.createUI(Battle);
    readonly battleUIChat = this.createUI(BattleUIChat);
    readonly battleKillRank = this.createUI(BattleKillRank);

    // ---- a whole battle, as a reply has brought it

    /** Shows it from its beginning; `param` goes on to whatever follows the result. */
    showBattle(battleTargetType: enumBattleType, tlCmdBattleWrap: readonly CmdBattleWrap[], param?: BattleParam): void {
        this.showWhole({ battleTargetType, tlCmdBattleWrap, param });
    }

    /** Shows one that has long been fought: whoever leaves it knows how it has ended, and is out at once. */
    showRecord(battleTargetType: enumBattleType, tlCmdBattleWrap: readonly CmdBattleWrap[]): void {
        this.showWhole({ battleTargetType, tlCmdBattleWrap, isRecord: true });
    }

    showBanditBattle({ tlCmdBattleWrap }: CmdBattleBanditRspMsg): void {
        this.showRecord(enumBattleType.bandit, tlCmdBattleWrap);
    }

    private showWhole(params: BattleInitParams): void {
        if (params.tlCmdBattleWrap?.length) this.battle.load(params);
        else DI.showTip(FW.G_W('战场数据为空'));
    }

    // ---- battles for cities, which can be watched while they go on

    async showBattleCity(cityId: number, batchIndex?: number): Promise<void> {
        await this.showLive(enumBattleType.city, cityId, this.cityBattle(cityId), batchIndex);
    }

    async showWorldMonsterInvasionBattle(cityId: number): Promise<void> {
        await this.showLive(enumBattleType.monsterInvasion, cityId, this.monsterBattle(cityId));
    }

    getCityNextBattleDataAsync(cityId: number, batchIndex?: number, battleId?: string) {
        return this.fetch(this.cityBattle(cityId), batchIndex, battleId);
    }

    getCityNextMonsterInvasionBattleDataAsync(cityId: number, batchIndex?: number) {
        return this.fetch(this.monsterBattle(cityId), batchIndex);
    }

    private readonly cityBattle =
        (cityId: number): Ask =>
        (batchIndex, battleId, how) =>
            this.ask(RequestBattleReport, { cityId, batchIndex, battleId }, how);

    private readonly monsterBattle =
        (cityId: number): Ask =>
        (batchIndex, _, how) =>
            this.ask(RequestWorldSelectMonsterBattle, { cityId, batchIndex }, how);

    private async showLive(kind: enumBattleType, cityResId: number, ask: Ask, batchIndex?: number): Promise<void> {
        const reply = await ask(batchIndex);
        if (!reply) return;
        const { cmdBattleWrap, startTime, serverTime } = reply;
        if (!cmdBattleWrap) return DI.showTip(FW.G_W('战场准备中,请稍等!'));
        DI.ModelMgr.ModelTime.millisecondServerTime = serverTime;
        const isShowAndWait = !cmdBattleWrap.cmdBattleBatch;
        if (isShowAndWait && !cmdBattleWrap.tlCmdBattleForce.length) return DI.showTip(FW.G_W('战场数据为空'));
        const { battleId, battleWinFightType } = cmdBattleWrap.cmdBattleField;
        if (isShowAndWait && battleWinFightType !== undefined)
            this.error('战斗数据异常,初始化战斗数据,已经有战斗结果 battleWinFightType: ', battleWinFightType);
        this.battle.load({
            battleTargetType: kind,
            cityResId,
            cmdBattleWrap,
            startTime,
            isShowAndWait,
            getNextBattleDataAsync: (next) => this.fetch(ask, next, battleId),
        });
    }

    /** The server's clock is in every reply that tells something, also in one that comes too late. */
    private async fetch(ask: Ask, batchIndex?: number, battleId?: string): Promise<CmdBattleWrap | null | undefined> {
        const reply = await ask(batchIndex, battleId, 'quietly');
        if (!reply?.cmdBattleWrap) {
            this.log('获取下一场战斗数据为空: ', batchIndex);
            return reply && !reply.startTime ? undefined : null;
        }
        const { cmdBattleWrap, serverTime } = reply;
        DI.ModelMgr.ModelTime.millisecondServerTime = serverTime;
        const received = cmdBattleWrap.cmdBattleBatch?.batchIndex;
        if (batchIndex === undefined || received === undefined || received === batchIndex) return cmdBattleWrap;
        this.warn('getNextBattleDataAsync batchIndex error: ', batchIndex, received);
        return received > batchIndex ? cmdBattleWrap : null;
    }

    // ---- the end

    /** From the result of a battle for a city whoever has heroes in the next one there goes on to it. */
    goOn(): void {
        const { battleECS } = this.battle;
        this.closeBattle();
        if (!battleECS?.isAsyncBattleData || battleECS.battleTargetType !== enumBattleType.city) return;
        const cityId = battleECS.cityResId!;
        if (hasFightersAt(cityId)) void this.showBattleCity(cityId);
    }

    closeBattle(): void {
        const { battleECS } = this.battle;
        if (!battleECS) return;
        const { param } = battleECS;
        this.battle.unload();
        if (param?.showAttResResult) DI.showTip(FW.G_W(param.isSuccess ? '占领成功' : '占领失败,再接再厉'));
        if (battleECS.isCorpseInvasionBattle()) DI.CtrlMgr.CtrlCampaign.openCorpseInvasion();
    }
}
