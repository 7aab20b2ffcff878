/*
 * Joins a view of the contested places to the ranking of TabMeritRank, which type 1 narrows to the
 * player's own force. The places are read from the cached cities and all drawn again on any city
 * update; a tap loads the info of that city.
 */
import { DI } from '#app/controller/DI';
import { CAPITAL, GATES, NOBODY } from '#app/game/model/world/cityRules';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { TabMeritRank } from './TabMeritRank';

/**
 * The ids also form the names of the layout's children, city_ plus the id, so each id needs its
 * component there.
 */
const PLACES = [CAPITAL, ...Object.values(GATES)] as const;

/** How the war goes at the capital and its gates, and who of the player's force fights best. */
export class TabCaptialWarState extends TabMeritRank.of('ui://首府战/组件_首府战_战况') {
    static override readonly __cname = 'TabCaptialWarState';
    protected readonly type = 1;

    override init(): void {
        super.init();
        DI.CacheMgr.setEventUpdate('CmdWorldCity', this, this.drawPlaces);
        for (const cityId of PLACES) {
            this.com.tm(`city_${cityId}`).setClick(() => {
                void DI.CtrlMgr.getCtrlMainWorld(({ mainCityInfo }) => mainCityInfo.load({ cityId }));
            }, this);
        }
        this.drawPlaces();
    }

    private drawPlaces(): void {
        for (const cityId of PLACES) {
            // A city without a cached record counts as held by nobody and at peace.
            const { force = NOBODY, state = 0 } = DI.CacheMgr.getCmdWorldCity(cityId) ?? {};
            const place = this.com.tm(`city_${cityId}`);
            place.tm('com_force').updateByRefId(force);
            place.setSelectedPage('战况', state ? '交战' : '平静');
        }
    }
}

export const CaptialWarState = GameTabProxy.of('CaptialWarState', TabCaptialWarState);
