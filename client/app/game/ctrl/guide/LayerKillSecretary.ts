/*
 * Shows the secretary with two buttons and keeps the player's answer in two public fields. The
 * layer neither acts on the answer nor closes itself on a choice.
 */
import { ResourceMgr } from '#engine/ResourceMgr';
import { LayerOrder } from '#framework/layer/LayerOrder';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** The secretary has been bitten, and asks the player what is to become of her. */
export class LayerKillSecretary extends GameLayer.of('ui://新手引导/组件_击杀女秘书') {
    static override readonly __cname = 'LayerKillSecretary';
    isChose = false;
    /**
     * Means something only once isChose is true: it is false before any choice as well as after
     * choosing to save her.
     */
    choseKill = false;

    override getHasBackground(): boolean {
        return false;
    }

    override init(): void {
        const { com } = this;
        com.toFullCenter();
        com.tm('hero').url = ResourceMgr.handlePath('英雄_secretary.png');
        com.tm('btn_kill').setClick(() => this.choose(true), this);
        com.tm('btn_save').setClick(() => this.choose(false), this);
        com.tmt('t0').play();
    }

    /**
     * The layer stays open after a choice, so a later tap on the other button replaces the answer.
     */
    private choose(kills: boolean): void {
        this.choseKill = kills;
        this.isChose = true;
    }
}

export class KillSecretary extends GameLayerProxy {
    static override readonly __cname = 'KillSecretary';
    getUIClass() {
        return LayerKillSecretary;
    }
    /** Under what is said about it. */
    override getSortOrder(): number {
        return LayerOrder.Guide - 1;
    }
}
