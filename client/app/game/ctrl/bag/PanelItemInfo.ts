import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { getWays, heroOfFragment } from './getWays';

export interface ShownGoods {
    resId: number;
    number?: number;
    /** The count as it was written beside the goods. */
    numStr?: string;
}

/** By the quality of a hero. */
const RANKS = ['普通', '普通', '知名', '稀有', '史诗', '传奇', '黑金'];

/** Tells what some goods are, and leads to where more of them is to be had. */
export class PanelItemInfo extends GameLayer.of('ui://公用1/组件_物品信息')<{ cmdItem: ShownGoods }> {
    static override readonly __cname = 'PanelItemInfo';

    override init({ cmdItem: { resId, numStr } }: { cmdItem: ShownGoods }): void {
        const { com } = this;
        com.tm('com_pub_item').updateByRefId(resId);
        com.tm('text_name').text = DI.Ref.getRefNameById(resId);
        com.tm('text_desc').text = DI.Ref.getRefDescById(resId);
        com.tm('text_num').text = numStr ?? '';
        com.setSelectedPage('数量', numStr ? '有' : '无');
        const hero = heroOfFragment(resId);
        const equipId = DI.Ref.RefMgritem.getRef('resId', resId)?.showEquipId;
        if (hero) this.showHero(hero);
        else if (equipId) this.showEquipId(equipId);
        this.updateViewList(resId);
        com.toCenter();
    }

    /** What his fragments are good for. */
    private showHero({ resId: heroId, quality, name, decompose }: RefRows['hero']): void {
        const { com } = this;
        const color = DI.Ref.RefMgrresheroquality.getRef('quality', quality)?.color;
        const inColor = (text: string): string => `[color=${color}]${text}[/color]`;
        const parts = decompose.map(({ resId }) => DI.Ref.getRefNameById(resId)).join('、');
        com.setSelectedPage('类型', '英雄');
        com.tm('text_quility').text = inColor(FW.G_W(RANKS[quality] ?? ''));
        com.tm('text_desc').text = StringUtil.format(
            FW.G_W('可用于提升{0}的星级,或在市政厅分解产出:{1}'),
            inColor(name),
            parts,
        );
        this.onClickInstead('btn_see', () => DI.CtrlMgr.CtrlHero.openLayerHeroInfo({ heroId }));
    }

    /** The equipment that such material is for. */
    private showEquipId(equipId: number): void {
        this.com.setSelectedPage('类型', '装备材料');
        this.onClickInstead('btn_showequip', () => DI.CtrlMgr.CtrlEquip.openLayerEquipInfo(equipId));
    }

    private onClickInstead(button: string, open: () => void): void {
        this.com.tm(button).setClick(() => {
            this.unload();
            open();
        }, this);
    }

    private updateViewList(resId: number): void {
        const ways = getWays(resId);
        this.com.setSelectedPage('途径', ways.length ? '有' : '无');
        const list = this.com.tm('list_getway');
        list.init(this, this.renderListItem);
        list.update(ways, ways.length);
    }

    private renderListItem(_: number, row: Com, { key, gotoDesc, hideBtn }: RefRows['goto']): void {
        row.tm('text_name').text = gotoDesc ?? '';
        row.setSelectedPage('按钮', hideBtn ? '无' : '有');
        row.tm('btn_go').setClick(() => DI.CtrlMgr.CtrlGoto.gotoFunction(key), this);
    }
}

export const ItemInfo = GameLayerProxy.of('ItemInfo', PanelItemInfo);
