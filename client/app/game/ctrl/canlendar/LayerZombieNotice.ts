/*
 * Lists the cities of a siege with a way to each, and shows the time left in the current stage.
 * Two paths keep it fresh: the zombieRefresh event rebuilds the sorted list, while a timer each
 * second rewrites just the state and the times. What counts as own and the way to a city both come
 * from CtrlCanlendar, so this screen and gotoZombieCity go by the same rule.
 */
import type { Com } from '#platform/ui/Com';
import { FW } from '#framework/FW';
import type { CmdWorldZombieCity } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { enumCalendarActivityKey } from '#app/generated/refGen/RefEnum';
import { stageOf, timeLeft } from '#app/game/model/canlendar/eventStage';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { fillList } from '#app/game/uiBase/fillList';

/** Which cities the zombies besiege, or will; those of the player's force first. */
export class LayerZombieNotice extends GameLayer.of('ui://日历/组件_丧尸围城') {
    static override readonly __cname = 'LayerZombieNotice';

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.drawCity);
        DI.DIEvent.addEvent(DIEventType.zombieRefresh, this, this.updateView);
        this.toolSet.addTimer(1000, this.updateTime, this);
        // Neither the event nor the timer need fire at once, so both parts are drawn here for the
        // opening.
        this.updateView();
        this.updateTime();
    }

    private updateView(): void {
        const { ModelZombie } = DI.ModelMgr;
        const cities = ModelZombie.getTlCmdWorldZombieCityByType(ModelZombie.getIconType());
        const isOwn = ({ cityId, force }: CmdWorldZombieCity): boolean => DI.CtrlMgr.CtrlCanlendar.isOwn(cityId, force);
        // Own cities count as 1 and others as 0, sorted downwards. The sort is stable, so each
        // group keeps the model's order: A, own B, C, own D become B, D, A, C.
        fillList(
            this,
            cities.toSorted((a, b) => Number(isOwn(b)) - Number(isOwn(a))),
        );
    }

    private updateTime(): void {
        const stage = stageOf(enumCalendarActivityKey.sangshiweicheng);
        // Any state other than the announcement is shown as under way.
        this.com.setSelectedPage('状态', stage.state === '预告' ? '预告' : '进行中');
        // Both texts get the same time, so it is right on whichever page the state selects.
        this.com.tm('文本_时间').setVar('time', timeLeft(stage)).flushVars();
        this.com.tm('文本_剩余').setVar('time', timeLeft(stage)).flushVars();
    }

    private drawCity(_: number, row: Com<'ui://日历/组件_丧尸围城_行'>, { cityId, force }: CmdWorldZombieCity): void {
        // The holder in the cache wins, and the force from the zombie message stands in only if
        // the cache has none: with 2 in the cache and 5 in the message the row shows 2.
        const holder = DI.CacheMgr.getCmdWorldCity(cityId)?.force ?? force;
        const isOwn = DI.CtrlMgr.CtrlCanlendar.isOwn(cityId, force);
        row.tm('com_force').updateByRefId(holder);
        row.tm('文本_城池').text = DI.Ref.RefMgrcity.getRef('id', cityId)!.name;
        row.tm('文本_状态').text = isOwn ? FW.G_W('本阵营的城，等你去守') : FW.G_W('别家的城');
        // Set at each drawing, because the item may show another city after a refresh and the
        // click has to carry that city's id.
        row.tm('btn_goto').setClick(() => DI.CtrlMgr.CtrlCanlendar.gotoBesieged(cityId), this);
    }
}

export const ZombieNotice = GameLayerProxy.of('ZombieNotice', LayerZombieNotice);
