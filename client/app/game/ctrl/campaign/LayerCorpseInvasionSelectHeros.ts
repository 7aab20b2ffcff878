/*
 * Lets the player pick up to MOST_HEROES heroes and sends their ids as the choice for the corpse
 * invasion. The picked ids live in `chosen`; the opening, taps on the list and the button for the
 * strongest replace that array and then redraw through updateView, which reads the heroes from the
 * cache anew. Confirming sends the ids, and only after a reply does the screen behind get asked to
 * refresh and this one close.
 */
import { FW } from '#framework/FW';
import type { CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestCorpseInvasionChoice } from '#app/generated/requestMsg/RequestCorpseInvasionMsg';
import { MOST_HEROES } from '#app/game/model/duplicate/invasionRules';
import { inLineUpOrder } from '#app/game/model/hero/lineUpRules';
import { type CandidateRow, showCandidate } from '#app/game/ctrl/lineUp/showLineUp';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** Who goes into the corpse invasion. The strongest are chosen already. */
export class LayerCorpseInvasionSelectHeros extends GameLayer.of('ui://新征战/组件_尸潮入侵_选将') {
    static override readonly __cname = 'LayerCorpseInvasionSelectHeros';
    /**
     * The resIds in the order of choosing, without duplicates. A change puts a new array here
     * instead of altering the old one.
     */
    private chosen: readonly number[] = [];

    override init(): void {
        const { com } = this;
        com.tm('com_pub.btn_close').setClick(this.unload, this);
        com.tm('list').initVirtualList(this, this.renderListItem, (_index, _item, hero: CmdHero) => this.choose(hero));
        com.tm('按钮_最强').setClick(this.chooseBest, this);
        com.tm('按钮_确定').setClick(this.onClickSure, this);
        DI.CacheMgr.setEventChange('CmdHero', this, this.listenUpdateFormation);
        this.chooseBest();
    }

    /** A hero has changed. */
    listenUpdateFormation(): void {
        this.updateView();
    }

    /** The order stays as heroes are chosen, so that the list doesn't jump under the finger. */
    private updateView(): void {
        const { com, chosen } = this;
        const heroes = inLineUpOrder(DI.CacheMgr.getTlCmdHero(), []);
        com.setSelectedPage('候选', heroes.length ? '有' : '无');
        com.tm('文本_已选').setVar('num', chosen.length).setVar('max', MOST_HEROES).flushVars();
        com.tm('list').update(heroes);
    }

    private renderListItem(_: number, item: CandidateRow, hero: CmdHero): void {
        // The index in `chosen` is the hero's place, and -1 means not chosen: with [7, 3] hero 3
        // has place 1.
        const place = this.chosen.indexOf(hero.resId);
        showCandidate(item, hero, place, place >= 0);
    }

    private choose({ resId }: CmdHero): void {
        const { chosen } = this;
        // Dropping a hero moves the later ones up: [7, 3, 9] without 3 becomes [7, 9], and 9 goes
        // from place 2 to place 1.
        if (chosen.includes(resId)) this.chosen = chosen.filter((id) => id !== resId);
        else if (chosen.length < MOST_HEROES) this.chosen = [...chosen, resId];
        else return DI.showTip(FW.G_W('阵容已满，先换下一位'));
        this.updateView();
    }

    private chooseBest(): void {
        // With fewer heroes than MOST_HEROES slice takes them all. With none `chosen` ends up
        // empty, which onClickSure turns away.
        const best = inLineUpOrder(DI.CacheMgr.getTlCmdHero(), []).slice(0, MOST_HEROES);
        this.chosen = best.map(({ resId }) => resId);
        this.updateView();
    }

    /** The screen behind it shows how they fare. */
    private async onClickSure(): Promise<void> {
        if (!this.chosen.length) return DI.showTip(FW.G_W('上阵英雄不能为空'));
        const reply = await this.ask(RequestCorpseInvasionChoice, { heroResId: [...this.chosen] });
        // Without a reply the screen stays open with the choice intact, so the player can confirm
        // again.
        if (!reply) return;
        void DI.CtrlMgr.CtrlCampaign.corpseInvasion.ui?.askAnew();
        this.unload();
    }
}

export const CorpseInvasionSelectHeros = GameLayerProxy.of('CorpseInvasionSelectHeros', LayerCorpseInvasionSelectHeros);
