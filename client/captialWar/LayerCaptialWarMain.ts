/*
 * Shows the owner of the capital and the state of the war, next to three tabs that fetch their own
 * data. The header has two sources: drawOwner runs again when a city is updated, drawTime once a
 * second. init registers both and then calls each once, so that the header is filled from the
 * start.
 */
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { CAPITAL } from '#app/game/model/world/cityRules';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { CaptialWarRank } from './TabCaptialWarRank';
import { CaptialWarState } from './TabCaptialWarState';
import { CaptialWarTotal } from './TabCaptialWarTotal';
import { timeOfWar } from './timeOfWar';

/** The war for the capital: how it goes, who fights best, and what one gets for it. */
export class LayerCaptialWarMain extends GameLayer.of('ui://首府战/组件_首府战') {
    static override readonly __cname = 'LayerCaptialWarMain';
    protected override readonly _ruleKey = 'center';

    override init(): void {
        const { com } = this;
        DI.ModelMgr.ModelCaptialWar.readCaptailWard();
        com.tm('btn_last').setClick(() => {
            void DI.CtrlMgr.getCtrlCaptialWar((war) => war.openLayerCaptialWarLastResult());
        }, this);
        // cameraAtCaptial awaits the main world, points the camera and then calls unLoadAll on the
        // UIMgr, so this handler unloads nothing itself.
        com.tm('btn_go').setClick(() => void DI.CtrlMgr.getCtrlCaptialWar((war) => void war.cameraAtCaptial()), this);
        const tabs = [
            { title: FW.G_W('战况'), Tab: CaptialWarState },
            { title: FW.G_W('排行'), Tab: CaptialWarRank },
            { title: FW.G_W('歼敌'), Tab: CaptialWarTotal, badge: RedDotType.RDCaptialTaskReward },
        ];
        this.setTabRows(com.tm('com_tabs'), tabs);
        // Not filtered by city: an update of any city draws the owner again.
        DI.CacheMgr.setEventUpdate('CmdWorldCity', this, this.drawOwner);
        this.toolSet.addTimer(1000, this.drawTime, this);
        this.drawOwner();
        this.drawTime();
    }

    private drawOwner(): void {
        // The force is read from the model and not from the event, so the same method serves the
        // first drawing as well.
        const force = DI.ModelMgr.ModelCaptialWar.getCaptialForce();
        this.com.tm('com_force').updateByRefId(force);
        const { name } = DI.Ref.RefMgrcity.getRef('id', CAPITAL)!;
        this.com.tm('text_owner').text = `${name} · ${DI.Ref.RefMgrforce.getRef('id', force)!.name}`;
    }

    private drawTime(): void {
        // timeOfWar gives a pair: first the words for the state, then the time that goes with
        // them.
        const [text, time] = timeOfWar();
        this.com.tm('text_state').text = text;
        this.com.tm('text_time').text = time;
    }
}

export const CaptialWarMain = GameLayerProxy.of('CaptialWarMain', LayerCaptialWarMain);
