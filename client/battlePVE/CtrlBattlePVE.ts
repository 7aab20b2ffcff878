import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import { DI } from '#app/controller/DI';
import { RequestPveInfo, RequestPveOutBattle } from '#app/generated/requestMsg/RequestPveBattleMsg';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import type { CmdPveBattle, CmdPveBroMsg } from '#protobuf/messages';
import { BattlePVE } from './SceneBattlePVE';

/** The one door to the defence line, and the records that come for it. */
export class CtrlBattlePVE extends CtrlBehavior {
    static override readonly __cname = 'CtrlBattlePVE';

    readonly battle = this.createUI(BattlePVE);
    /** Records that are still to be played. */
    private readonly tlCmdbattleDataMsg: CmdPveBattle[] = [];
    private isOpening = false;

    constructor() {
        super();
        DI.Net.addEvent('CmdPveBroMsg', this, this.onBattle);
    }

    /** Opens it, unless it is open. */
    async showBattlePVE(): Promise<void> {
        if (this.battle.isLoad || this.isOpening) return;
        this.isOpening = true;
        await FW.Task.waitUntil(() => !UIMgr.instance.checkProxyByName('BattlePVE'));
        this.clearBattleDataList();
        const info = await this.ask(RequestPveInfo);
        this.isOpening = false;
        if (!info) return DI.CtrlMgr.CtrlLoading.closeLoadingView();
        this.tlCmdbattleDataMsg.unshift(info.cmdPveBattle);
        this.battle.load({
            cmdBattleWrap: info,
            getNextBattleData: () => this.getNextBattleData(),
            isBehind: () => this.isBehind(),
        });
    }

    /** The line was lost, and with it whatever the server has sent meanwhile. */
    override async askServer(): Promise<void> {
        if (!this.battle.isLoad) return;
        const info = await this.ask(RequestPveInfo, {}, 'quietly');
        if (info) this.tlCmdbattleDataMsg.splice(0, Infinity, info.cmdPveBattle);
    }

    /** The player goes back to what lies below. */
    closeBattle(): void {
        if (this.battle.unload()) this.msgToServerCloseBattle();
    }

    private onBattle({ cmdPveBattle }: CmdPveBroMsg): void {
        if (!this.battle.isLoad && !this.isOpening) return this.msgToServerCloseBattle();
        // Whoever hasn't watched for a while goes on with the present.
        if (this.isBehind()) this.clearBattleDataList();
        this.tlCmdbattleDataMsg.push(cmdPveBattle);
    }

    private isBehind(): boolean {
        return this.tlCmdbattleDataMsg.length > 1;
    }

    private getNextBattleData(): CmdPveBattle | undefined {
        if (this.isBehind()) this.tlCmdbattleDataMsg.splice(0, this.tlCmdbattleDataMsg.length - 1);
        return this.tlCmdbattleDataMsg.shift();
    }

    clearBattleDataList(): void {
        this.tlCmdbattleDataMsg.length = 0;
    }

    /** Tells the server that nobody looks any more. */
    msgToServerCloseBattle(): void {
        this.clearBattleDataList();
        void this.ask(RequestPveOutBattle, {}, 'quietly');
    }
}
