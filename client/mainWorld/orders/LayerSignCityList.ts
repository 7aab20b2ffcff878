/*
 * Lists the cities whose mark is active, with the time that each has left. `updateView` gathers
 * the marks from the cached cities and refills the list, at opening, on changes of `CmdWorldCity`
 * and once a second. The timer is needed besides the event: it moves the countdowns on, and lets a
 * mark go when `activeMark` no longer returns it.
 */
import { DI } from '#app/controller/DI';
import { activeMark, GameOrder } from '#app/game/model/world/orderRules';
import { fillList } from '#app/game/uiBase/fillList';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TimeUtil } from '#app/utils/TimeUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdWorldCityOrder } from '#protobuf/messages';

interface Mark {
    cityId: number;
    order: CmdWorldCityOrder;
}

/** All cities that the force has marked. A tap on one leads there. */
export class LayerSignCityList extends GameLayer.of('ui://世界弹窗/组件_标记列表') {
    static override readonly __cname = 'LayerSignCityList';

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.renderListItem, this.onClickCity);
        DI.CacheMgr.setEventUpdate('CmdWorldCity', this, this.updateView);
        this.toolSet.addTimer(1000, this.updateView, this);
        this.updateView();
    }

    private updateView(): void {
        const now = TimeUtil.now();
        // Filters and maps in one pass: a city without an active mark gives an empty array and so
        // no row, any other gives one row, however many orders it has.
        const marks = DI.CacheMgr.getTlCmdWorldCity().flatMap(({ id, tlCmdWorldCityOrder }): Mark[] => {
            const order = activeMark(tlCmdWorldCityOrder, now);
            return order ? [{ cityId: id, order }] : [];
        });
        fillList(this, marks);
    }

    private renderListItem(_: number, item: Com<'ui://世界弹窗/组件_标记列表_行'>, { cityId, order }: Mark): void {
        // Only `ATTACK_MARK` reads as attack; another type would show as defence.
        item.setSelectedPage('类型', order.type === GameOrder.ATTACK_MARK ? '进攻' : '防守');
        item.tm('text_name').text = DI.Ref.RefMgrcity.getRef('id', cityId)!.name;
        item.tm('text_notice').text = order.notice ?? '';
        item.tm('text_officer').text = order.roleName;
        // Worked out when the row is drawn, so it stands still until the next refill. An `endTime`
        // 90,000 ms ahead shows a minute and a half.
        item.tm('text_time').text = TimeUtil.timeMillisecond2HMSStr(order.endTime - TimeUtil.now());
    }

    private onClickCity(_: number, _item: Com, { cityId }: Mark): void {
        this.unload();
        // The large map lies above the city as well.
        void DI.CtrlMgr.getCtrlMainWorld((world) => {
            world.mainWorldMinMap.unload();
            void world.mainWorldEcs.cameraAtCity(cityId);
        });
    }
}

export const SignCityList = GameLayerProxy.of('SignCityList', LayerSignCityList);
