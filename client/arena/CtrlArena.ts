/*
 * Holds the proxies of the four arena screens and gives other code one way to open each. Only the
 * main screen is guarded here, by the model's check; the other three load at once with what the
 * caller hands over. The main screen calls closeAll when the activity ends, so a screen added here
 * must join that list as well to be closed with the rest.
 */
import { FW } from '#framework/FW';
import type { CmdArenaSelfInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import type { TipParams } from '#app/game/ctrl/tip/LayerTip';
import { ArenaGuessTips } from './LayerArenaGuessTips';
import { ArenaMain } from './LayerArenaMain';
import { ArenaRecord } from './LayerArenaRecord';
import { ArenaSelectHero } from './LayerArenaSelectHero';

/** The ring challenge: a few rings, for which everybody fights on winter evenings. */
export class CtrlArena extends CtrlBehavior {
    static override readonly __cname = 'CtrlArena';
    readonly arenaMain = this.createUI(ArenaMain);
    readonly arenaSelectHero = this.createUI(ArenaSelectHero);
    readonly arenaRecord = this.createUI(ArenaRecord);
    readonly arenaGuessTips = this.createUI(ArenaGuessTips);

    openLayerArenaMain(): void {
        if (DI.ModelMgr.ModelArena.checkIsShowIcon()) this.arenaMain.load();
        else DI.showTip(FW.G_W('活动未开启'));
    }

    openLayerSelectHero(ring: CmdArenaSelfInfo): void {
        this.arenaSelectHero.load(ring);
    }

    openLayerRecord(): void {
        this.arenaRecord.load();
    }

    openLayerGuessTip(question: TipParams): void {
        this.arenaGuessTips.load(question);
    }

    /** The evening is over: nothing of it stays open. */
    closeAll(): void {
        // The main screen, whose timer calls this, is unloaded after the ones that are opened from
        // it.
        for (const screen of [this.arenaSelectHero, this.arenaRecord, this.arenaGuessTips, this.arenaMain]) {
            screen.unload();
        }
    }
}
