/*
 * Rerolls one refined line of a piece and lets the player keep or drop the new value. Three
 * buttons share one send method, which differs only in the request. The window changes nothing
 * itself after a reply: it redraws when CmdEquip or CmdItem records change, and the line's
 * newResId decides between the two states.
 */
import { DI } from '#app/controller/DI';
import {
    RequestEquipHighRefine,
    RequestEquipHighRefineGiveUp,
    RequestEquipHighRefineSave,
} from '#app/generated/requestMsg/RequestEquipMsg';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { drawCost, isShort } from './drawEquip';
import { refineInWords } from './equipInWords';

interface RefinedLine {
    commonId: number;
    index: number;
}

/** Gives one refined line another value, which is never of a plainer colour. */
export class LayerEquipHightRefine extends GameLayer.of('ui://装备/组件_装备_精炼')<RefinedLine> {
    static override readonly __cname = 'LayerEquipHightRefine';
    /**
     * Only the position of the line is kept; its values are looked up at each use.
     */
    private which!: RefinedLine;

    override init(which: RefinedLine): void {
        const { com } = this;
        this.which = which;
        com.tm('btn_refine').setClick(this.refine, this);
        com.tm('btn_save').setClick(() => this.send(RequestEquipHighRefineSave), this);
        com.tm('btn_giveUp').setClick(() => this.send(RequestEquipHighRefineGiveUp), this);
        followRecords(this, ['CmdEquip', 'CmdItem'], this.updateView);
        this.updateView();
        com.toCenter();
    }

    private get line() {
        // Reads the cache on each access, so a redraw after a change sees the new values. The
        // piece and the line at this index must exist.
        return DI.CacheMgr.getCmdEquip(this.which.commonId)!.tlCmdEquipRefine[this.which.index]!;
    }
    private get cost() {
        return DI.Ref.RefMgrequipConfig.getRef('key', 'highRefineConsume').value;
    }

    private updateView(): void {
        const { com } = this;
        const { resId, newResId } = this.line;
        // A newResId means that a rolled value awaits a decision; without one the line is ready
        // for another roll.
        com.setSelectedPage('状态', newResId ? '待保存' : '可洗炼');
        com.tm('text_now').text = refineInWords(resId);
        com.tm('text_next').text = refineInWords(newResId) || '？';
        drawCost(com.tm('com_cost'), this.cost[0]!);
    }

    private refine(): void {
        // isShort gets this window's proxy as well; if it reports a shortage, no request is sent.
        if (!isShort(this.cost, this.proxy)) void this.send(RequestEquipHighRefine);
    }

    private async send(
        Request:
            | typeof RequestEquipHighRefine
            | typeof RequestEquipHighRefineSave
            | typeof RequestEquipHighRefineGiveUp,
    ): Promise<void> {
        // All three requests take the same body: the piece, the index and the value the line has
        // now, not the rolled one. The cast picks one signature so that infactPower can be read in
        // one way.
        const reply: { infactPower?: string } | null = await this.ask(Request as typeof RequestEquipHighRefineSave, {
            ...this.which,
            resId: this.line.resId,
        });
        // Only a reply that carries infactPower leads to the power tip; a missing reply is passed
        // over silently.
        if (reply?.infactPower) DI.CtrlMgr.CtrlTip.showHeroPowerAddTips(reply.infactPower);
    }
}

export const EquipHightRefine = GameLayerProxy.of('EquipHightRefine', LayerEquipHightRefine);
