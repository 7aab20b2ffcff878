import { StringUtil } from '#framework/utils/StringUtil';
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';
import { hasButton } from './mainButtons';

/** So long each line can be read. */
const STAY = 4000;

/** What helps in the city today: the buildings that the force favours, and what its capital brings. One line after the other. */
export class LayerMainUIMainCityBuff extends GameLayerUI.of('ui://主界面/组件_城市增益') {
    static override readonly __cname = 'LayerMainUIMainCityBuff';
    private turn = 0;

    override init(): void {
        this.toolSet.addTimer(STAY, this.updateView, this);
        this.updateView();
    }

    /** Announcements run in its place. */
    override update(): void {
        this.com.visible = !DI.CtrlMgr.CtrlTip.isNoticeRunning;
    }

    private getTlLine(): string[] {
        if (!hasButton('阵营增益')) return [];
        const { ModelBuilding, ModelCaptialWar } = DI.ModelMgr;
        const percent = (words: string, rate: number): string[] =>
            rate ? [StringUtil.format(FW.G_W(words), Math.round(100 * rate))] : [];
        return [
            ...ModelBuilding.subBuildingProduce.forceBuffs.map((id) => DI.Ref.RefMgrforceBuff.getRef('id', id)!.detail),
            ...percent('首府加成：训练+{0}%', ModelCaptialWar.getTrainBuffRate()),
            ...percent('首府加成：科研+{0}%', ModelCaptialWar.getTechBuffRate()),
        ];
    }

    private updateView(): void {
        const lines = this.getTlLine();
        this.com.setSelectedPage('增益', lines.length ? '有' : '无');
        this.com.tm('文本_增益').text = lines[this.turn++ % lines.length] ?? '';
    }
}

export const MainUIMainCityBuff = GameLayerUIProxy.of('MainUIMainCityBuff', LayerMainUIMainCityBuff);
