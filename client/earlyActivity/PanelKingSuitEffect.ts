/*
 * Plays the two stages of the king's suit glow side by side, each in its own pair of layers below
 * and above the figure.
 */
import { showSuitGlow } from '#app/game/ctrl/activityCommon/showSuitGlow';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

/**
 * The suit's number in both uses: for the glow here and for the attributes opened from the
 * recharge window.
 */
export const KING_SUIT = 1;

/** How the king's suit glows around whoever wears three of its pieces, and all five. */
export class PanelKingSuitEffect extends GamePanel.of('ui://帝王套餐/组件_帝王套餐_特效展示') {
    static override readonly __cname = 'PanelKingSuitEffect';

    override init(): void {
        const { com } = this;
        com.toCenter();
        // Neither call is awaited, so the second glow need not wait until the first is ready.
        void showSuitGlow(this, { down: com.tm('套装下层_1'), up: com.tm('套装上层_1') }, KING_SUIT, 3);
        void showSuitGlow(this, { down: com.tm('套装下层_2'), up: com.tm('套装上层_2') }, KING_SUIT, 5);
    }
}

export const KingSuitEffect = GamePanelProxy.of('KingSuitEffect', PanelKingSuitEffect);
