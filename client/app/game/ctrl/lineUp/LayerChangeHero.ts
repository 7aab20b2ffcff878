import { FW } from '#framework/FW';
import type { CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { inLineUpOrder, withHeroOn } from '#app/game/model/hero/lineUpRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { type CandidateRow, showCandidate } from './showLineUp';

export interface HeroChange {
    /** The place to change. */
    index: number;
    /** Hero ids by place; 0 where nobody stands. */
    heroList: readonly number[];
    callBack: (list: number[]) => void;
}

/** Who shall fight on a place. Whoever stands on another one changes places. Every mode with such line-ups has it as a screen of its own. */
export class LayerChangeHero extends GameLayer.of('ui://竞技场/组件_竞技场_换将')<HeroChange> {
    static override readonly __cname: string = 'LayerChangeHero';
    private _swapResId = 0;

    override init({ index, heroList }: HeroChange): void {
        const { com } = this;
        this._swapResId = heroList[index] ?? 0;
        com.tm('com_pub.btn_close').setClick(this.unload, this);
        com.tm('list').initVirtualList(this, this.renderListItem, (_index, _item, { resId }: CmdHero) => {
            this._swapResId = resId;
            com.tm('list').updateShowItem();
        });
        com.tm('按钮_确定').setClick(this.onClickSure, this);
        this.updateList();
    }

    updateList(): void {
        const lineUp = this.proxy.initParams.heroList.filter(Boolean);
        this.com.tm('list').update(inLineUpOrder(DI.CacheMgr.getTlCmdHero(), lineUp));
    }

    private renderListItem(_: number, item: CandidateRow, hero: CmdHero): void {
        showCandidate(item, hero, this.proxy.initParams.heroList.indexOf(hero.resId), hero.resId === this._swapResId);
    }

    onClickSure(): void {
        const { index, heroList, callBack } = this.proxy.initParams;
        if (!this._swapResId) return DI.showTip(FW.G_W('上阵英雄不能为空'));
        callBack(withHeroOn(heroList, index, this._swapResId));
        this.unload();
    }
}
