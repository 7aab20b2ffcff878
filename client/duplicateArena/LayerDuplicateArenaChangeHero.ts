import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { inLineUpOrder, withHeroOn } from '#app/game/model/hero/lineUpRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

interface Params {
    /** The place to change. */
    index: number;
    /** Hero ids by place; 0 where nobody stands. */
    heroList: readonly number[];
    callBack: (list: number[]) => void;
}

/** Who shall fight on a place. Whoever stands on another one changes places. */
export class LayerDuplicateArenaChangeHero extends GameLayer.of('ui://竞技场/组件_竞技场_换将')<Params> {
    static override readonly __cname = 'LayerDuplicateArenaChangeHero';
    private _swapResId = 0;

    override init({ index, heroList }: Params): void {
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

    private renderListItem(_: number, item: Com<'ui://竞技场/组件_竞技场_换将_英雄'>, hero: CmdHero): void {
        const place = this.proxy.initParams.heroList.indexOf(hero.resId);
        item.tm('com_item_hero').updateByCmdX(hero);
        item.tm('text_att').setVar('att', BigNum.shortNum(hero.infactPower)).flushVars();
        item.tm('文本_英雄名字').text = DI.Ref.getRefNameById(hero.resId);
        item.tm('文本_阵位').text = StringUtil.format(FW.G_W('{0}号位'), place + 1);
        item.setSelectedPage('上阵', place < 0 ? '否' : '是');
        item.setSelectedPage('选中', hero.resId === this._swapResId ? '是' : '否');
    }

    onClickSure(): void {
        const { index, heroList, callBack } = this.proxy.initParams;
        if (!this._swapResId) return DI.showTip(FW.G_W('上阵英雄不能为空'));
        callBack(withHeroOn(heroList, index, this._swapResId));
        this.unload();
    }
}

export const DuplicateArenaChangeHero = GameLayerProxy.of('DuplicateArenaChangeHero', LayerDuplicateArenaChangeHero);
