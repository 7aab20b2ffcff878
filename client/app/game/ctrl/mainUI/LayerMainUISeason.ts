/*
 * Keeps one button in step with the clock: the same redraw runs once at opening and then each
 * second, reading season and time afresh, so no state is carried between runs.
 */
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';
import { hasButton } from './mainButtons';

/** By `getSeasonIdx`. */
const SEASONS = ['冬', '春', '夏', '秋'];

/** The season, which changes each day, and how long it lasts; a tap opens the calendar. */
export class LayerMainUISeason extends GameLayerUI.of('ui://主界面/组件_上UI_赛季') {
    static override readonly __cname = 'LayerMainUISeason';

    override init(): void {
        const button = this.com.tm('按钮_赛季');
        button.setClick(() => DI.CtrlMgr.CtrlCanlendar.canlendar.load(undefined), this);
        DI.CtrlMgr.CtrlRedDot.follow(this, button, RedDotType.RDBtnCanlendarAll);
        this.toolSet.addTimer(1000, this.timeUpdate, this);
        this.timeUpdate();
    }

    private timeUpdate(): void {
        const now = TimeUtil.now();
        // The index must lie in 0 to 3. With 1, 春 gives the title key 春季 and the icon 季节_春; the
        // title goes through G_W, while the icon address keeps the raw character.
        const season = SEASONS[DI.ModelMgr.ModelTime.getSeasonIdx()]!;
        const button = this.com.tm('按钮_赛季');
        button.visible = hasButton('赛季');
        button.title = FW.G_W(`${season}季`);
        button.icon = `ui://主界面/季节_${season}`;
        // Milliseconds left: 90,000 of them make a minute and a half.
        button.tm('文本_倒计时').text = TimeUtil.timeMillisecond2HMSStr(TimeUtil.getNextDay12(now) - now);
    }
}

export const MainUISeason = GameLayerUIProxy.of('MainUISeason', LayerMainUISeason);
