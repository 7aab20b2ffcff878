/*
 * Fills the notice once, in init, from the reference tables: the look of the capital and three
 * hours of the day. Its button hands over to CtrlCaptialWar, which moves the camera and unloads
 * the screens.
 */
import { DI } from '#app/controller/DI';
import { cityLook } from '#app/game/model/world/cityLook';
import { CAPITAL } from '#app/game/model/world/cityRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/**
 * Pairs each text of the layout with the key of the config row whose value it shows.
 */
const HOURS = { text_start: 'battleHour', text_quiet: 'npcWinTime', text_end: 'battleEndTime' } as const;

/** Tells a player on a day of war what will happen at the capital, and when. */
export class LayerCaptialWarDayNotice extends GameLayer.of('ui://首府战/组件_首府战_公告') {
    static override readonly __cname = 'LayerCaptialWarDayNotice';

    override init(): void {
        const { com } = this;
        com.tm('icon_city').url = cityLook(CAPITAL);
        for (const [name, key] of Object.entries(HOURS)) {
            // A value of 20 reads 20:00. The cast only serves the type of tm, as Object.entries
            // widens the names to string.
            com.tm(name as 'text_start').text = `${DI.Ref.RefMgrcenterConfig.getRef('key', key).value}:00`;
        }
        com.tm('btn_go').setClick(() => void DI.CtrlMgr.getCtrlCaptialWar((war) => void war.cameraAtCaptial()), this);
    }
}

export const CaptialWarDayNotice = GameLayerProxy.of('CaptialWarDayNotice', LayerCaptialWarDayNotice);
