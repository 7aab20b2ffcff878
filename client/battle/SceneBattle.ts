/*
 * Opens the replay scene together with its BattleECS and ties the chat layer to it: enter loads
 * the chat, release unloads it before the base class releases the rest.
 */
import { GameBattleProxy, SceneBattleBase } from '#app/game/battle/GameBattleProxy';
import { UIProxyMgr } from '#framework/layer/UIProxyMgr';
import { BattleECS } from './BattleECS';
import type { BattleInitParams } from './battleParams';
import { BattleUIChat } from './LayerBattleUIChat';

export class Battle extends GameBattleProxy<BattleInitParams, BattleECS> {
    static override readonly __cname = 'Battle';
    getUIClass() {
        return SceneBattle;
    }
    override enter(): void {
        UIProxyMgr.instance.getUIProxy(BattleUIChat)!.load();
    }
    override release(): void {
        // Undoes the load in enter, so that the chat doesn't outlast the replay.
        UIProxyMgr.instance.getUIProxy(BattleUIChat)!.unload();
        super.release();
    }
    protected override createBattle(): BattleECS {
        return new BattleECS();
    }
}

/** The replay of a battle. */
export class SceneBattle extends SceneBattleBase<BattleInitParams> {
    static override readonly __cname = 'SceneBattle';
}
