/*
 * Lets the player pick the hero for one place of a line-up that the caller hands in. Tapping a row
 * only changes the pending choice; the confirm button builds a new line-up with withHeroOn and
 * passes it to onChange. Nothing is saved here, and the heroIds handed in remain the basis for the
 * order and the place labels while the panel is open.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { inLineUpOrder, withHeroOn } from '#app/game/model/hero/lineUpRules';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

export interface SelectParams {
    /** The place to fill. */
    selectedIndex: number;
    /** The line-up by place; 0 where nobody stands. */
    heroIds: readonly number[];
    onChange: (heroIds: number[]) => void;
}

/** Who shall fight on a place of the tournament's line-up. */
export class PanelTournamentSelectHero extends GamePanel.of('ui://王者争霸/组件_争霸_选将')<SelectParams> {
    static override readonly __cname = 'PanelTournamentSelectHero';
    /**
     * The pending choice as a resId; 0 means none, as when the place was empty and no row has been
     * tapped yet.
     */
    private _selectedHerosNew = 0;

    override init({ selectedIndex, heroIds }: SelectParams): void {
        this._selectedHerosNew = heroIds[selectedIndex] ?? 0;
        this.com.tm('list').initVirtualList(this, this.renderVirtualList, (_index, _item, { resId }: CmdHero) => {
            this._selectedHerosNew = resId;
            this.com.tm('list').updateShowItem();
        });
        this.com.tm('按钮_确定').setClick(this.onClickSure, this);
        this.updateView();
    }

    private get _selectedHeros(): number[] {
        return this.proxy.initParams.heroIds.filter(Boolean);
    }

    updateView(): void {
        this.com.tm('list').update(inLineUpOrder(DI.CacheMgr.getTlCmdHero(), this._selectedHeros));
    }

    renderVirtualList(_: number, item: Com<'ui://王者争霸/组件_争霸_选将_行'>, hero: CmdHero): void {
        // Looked up in the unfiltered line-up, so that empty places count: in [11, 0, 12] hero 12
        // gets number 3.
        const place = this.proxy.initParams.heroIds.indexOf(hero.resId);
        const { armyNuber } = DI.ModelMgr.ModelHero.getHeroSoldierNumberAndArmyNumber(hero);
        item.tm('com_item_hero').updateByCmdX(hero);
        item.tm('文本_英雄名字').text = DI.Ref.getRefNameById(hero.resId);
        item.tm('text_att').setVar('att', hero.infactPower).flushVars();
        // Fights of the tournament cost no soldiers: everybody comes with all of them.
        Object.assign(item.tm('prg'), { max: armyNuber, value: armyNuber });
        item.tm('prg.text_title').text = `${armyNuber}/${armyNuber}`;
        // A virtual list reuses its rows, so the empty text must be written too, or an old number
        // would stay.
        item.tm('text_index').text = place < 0 ? '' : StringUtil.format(FW.G_W('第{0}阵'), place + 1);
        item.setSelectedPage('选中', hero.resId === this._selectedHerosNew ? '是' : '否');
        item.tm('通用_战术').updateByRefId(hero.resId);
    }

    private onClickSure(): void {
        const { selectedIndex, heroIds, onChange } = this.proxy.initParams;
        if (!this._selectedHerosNew) return DI.showTip(FW.G_W('请选择英雄'));
        // Confirming the hero who already stands there just closes the panel, without onChange.
        if (heroIds[selectedIndex] !== this._selectedHerosNew) {
            // A hero from another place trades with the one here: choosing 12 for the first place
            // of [11, 12, 13] gives [12, 11, 13].
            onChange(withHeroOn(heroIds, selectedIndex, this._selectedHerosNew));
        }
        this.unload();
    }
}

export const TournamentSelectHero = GamePanelProxy.of('TournamentSelectHero', PanelTournamentSelectHero);
