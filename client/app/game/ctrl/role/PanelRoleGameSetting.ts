/*
 * Holds three kinds of settings that take effect at different times. Sound rows write straight
 * into the model's setting objects, and the frame switch changes the engine and the stage at once.
 * The notch height is only tried out on this panel and reaches the engine when the restart button
 * is pressed.
 */
import { EngineMain } from '#engine/EngineMain';
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import { Stage } from '#platform/stage/Stage';
import { DI } from '#app/controller/DI';
import type { SoundSetting } from '#app/game/model/setting/ModelSetting';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

const HIGHEST_NOTCH = 100;
/** At this rate and above the switch says "on". */
const SMOOTH = 40;
const SAVING = 30;

/** Sets how loud the game is, how often it draws, and how much room a notch takes. */
export class PanelRoleGameSetting extends GamePanel.of('ui://角色信息/组件_角色信息_设置') {
    static override readonly __cname = 'PanelRoleGameSetting';
    /**
     * A working copy of the engine's height. The slider changes only this, so leaving the panel
     * without a restart drops the new value.
     */
    private _liuhaiHeight = EngineMain.liuhaiHeight;

    override init(): void {
        const { com } = this;
        com.tm('list').init(this, this.renderListItem);
        com.tm('组件_帧率').setClick(this.onClickFPS, this);
        const notch = com.tm('slider_liuhai');
        notch.setOn('change', () => this.showNotch(notch.value), this);
        com.tm('btn_restart').setClick(this.onReStart, this);
        this.updateFPSFrameRate();
        this.setLiuHaiHeight();
    }

    override enter(): void {
        this.updateView();
    }
    private updateView(): void {
        this.com.tm('list').update(DI.ModelMgr.ModelSetting.sounds);
    }

    private renderListItem(_: number, row: Com<'ui://角色信息/组件_角色信息_设置_行'>, setting: SoundSetting): void {
        // These are copies for drawing. The handlers below write to `setting` itself, which is the
        // model's own object, so a change needs no further step here.
        const { title, isOpen, volume } = setting;
        row.tm('title').text = FW.G_W(title);
        row.tm('btn_switch').selected = isOpen;
        row.tm('btn_switch').setClick(() => (setting.isOpen = !setting.isOpen), this);
        const slider = row.tm('slider');
        // The maximum is set before the value, so that the value is measured against the right
        // range.
        slider.max = 100;
        slider.value = volume;
        slider.setOn('change', () => (setting.volume = slider.value), this);
    }

    // ---- frames

    private onClickFPS(): void {
        const { fpsFrameRate, fpsFrameRateMax } = EngineMain;
        // With a maximum of 60, a rate of 60 becomes 30, and 30 or anything else goes back to 60.
        EngineMain.setFPSFrameRate(fpsFrameRate === fpsFrameRateMax ? SAVING : fpsFrameRateMax);
        // The stage has a rate of its own. It takes the engine's value after the change, so that
        // the two agree.
        Stage.current.fps = EngineMain.fpsFrameRate;
        this.updateFPSFrameRate();
    }

    private updateFPSFrameRate(): void {
        // The saving rate of 30 lies below 40 and shows as off; a maximum of 60 shows as on.
        this.com.tm('组件_帧率').selected = EngineMain.getFPSFrameRate() >= SMOOTH;
        this.log('FPS: ', Stage.current.fps);
    }

    // ---- the notch

    private setLiuHaiHeight(): void {
        const hasNotch = EngineMain.isNeedLiuHaiAdjust();
        this.com.setSelectedPage('刘海设置', hasNotch ? '有' : '无');
        // Without a notch the slider and the preview are left alone, and `onReStart` does nothing
        // either.
        if (!hasNotch) return;
        const slider = this.com.tm('slider_liuhai');
        slider.max = HIGHEST_NOTCH;
        slider.value = this._liuhaiHeight;
        this.showNotch(this._liuhaiHeight);
    }

    /**
     * Keeps the copy and the preview bar in step, both for the first drawing and for each move of
     * the slider.
     */
    private showNotch(height: number): void {
        this._liuhaiHeight = height;
        this.com.tm('liuhai').height = height;
    }

    private onReStart(): void {
        if (!EngineMain.isNeedLiuHaiAdjust()) return;
        // The height goes into local storage before the restart, because a value held in memory
        // alone would be lost with it. In a browser the player is asked to restart the game by
        // hand.
        EngineMain.saveLocalStorage('liuhaiHeight', this._liuhaiHeight);
        EngineMain.liuhaiHeight = this._liuhaiHeight;
        if (EngineMain.isBrowser) DI.showTip(FW.G_W('请手动重启游戏'));
        else DI.SDKMgr.restartGame();
    }
}

export const RoleGameSetting = GamePanelProxy.of('RoleGameSetting', PanelRoleGameSetting);
