/*
 * Shows a hero with the building he would leave and the one he would enter, and lets the player
 * confirm or cancel. It moves nobody: confirming closes the panel and runs the onOk it was given,
 * which in the garrison dialog just adds him to the choice.
 */
import { DI } from '#app/controller/DI';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

interface Move {
    heroId: number;
    /** The buildings that he leaves and enters. */
    from: number;
    to: number;
    /**
     * Runs after the panel has closed, and not at all on cancel.
     */
    onOk: () => void;
}

/** Asks before a hero leaves one building for another. */
export class PanelMainCityHeroGarrisonChangeTips extends GamePanel.of('ui://建筑系统/组件_换防提示')<Move> {
    static override readonly __cname = 'PanelMainCityHeroGarrisonChangeTips';

    override init({ heroId, from, to, onOk }: Move): void {
        const { com } = this;
        const nameOf = (id: number): string => DI.Ref.getRefNameById(id);
        com.tm('com_from').updateByRefId(from);
        com.tm('com_to').updateByRefId(to);
        // The hero must be one of the player's own, as the lookup is taken to succeed.
        com.tm('hero').updateByCmdX(DI.CacheMgr.getCmdHero(heroId)!);
        com.tm('text_desc')
            .setVar('hero', nameOf(heroId))
            .setVar('from', nameOf(from))
            .setVar('to', nameOf(to))
            .flushVars();
        com.tm('btn_cancle').setClick(this.unload, this);
        com.tm('btn_ok').setClick(() => {
            this.unload();
            onOk();
        }, this);
    }
}

export const MainCityHeroGarrisonChangeTips = GamePanelProxy.of(
    'MainCityHeroGarrisonChangeTips',
    PanelMainCityHeroGarrisonChangeTips,
);
