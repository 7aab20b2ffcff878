import { fitToStage, sizeOfBars } from '#framework/layer/stagePlaces';
import { DI } from '#app/controller/DI';
import type { ORDER_NAMES } from '#app/game/model/world/orderRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TimeUtil } from '#app/utils/TimeUtil';

const MINUTE = 60_000;
/** The bubble lies so far below the button that opens it. */
const BELOW = 30;

export interface OrderTipParams {
    /** Where on the screen the bubble points. */
    x: number;
    y: number;
    type: (typeof ORDER_NAMES)[keyof typeof ORDER_NAMES];
    endTime: number;
    /** The city that it is about. */
    cityId?: number;
}

/** A bubble that says which order of the player's force holds, and for how many minutes. */
export class LayerMainUITips extends GameLayer.of('ui://提示/组件_国令_提示')<OrderTipParams> {
    static override readonly __cname = 'LayerMainUITips';
    private _endTime = 0;
    private _curMin = -1;

    override getHasBackground(): boolean {
        return false;
    }

    /** It covers the window, and its bubble is as large as the button that opens it. */
    protected override fitContainer(): void {
        const size = sizeOfBars();
        fitToStage(this.container, size);
        this.container.zoom = size;
    }
    protected override get wantedSize(): number {
        return 1;
    }

    override init({ x, y, type, endTime, cityId }: OrderTipParams): void {
        const { com } = this;
        com.toFullParent(com.parent!);
        com.setSelectedPage('类型', type);
        com.setClick(this.unload, this);
        const bubble = com.tm('n20');
        const place = com.globalToLocal(x, y);
        const left = Math.min(Math.max(place.x - bubble.width / 2, 8), com.width - bubble.width - 8);
        bubble.setPosition(left, cityId ? place.y - bubble.height / 2 : place.y + BELOW);
        this._endTime = endTime;
        if (cityId) DI.CacheMgr.setEventUpdate('CmdWorldCity', this, () => this.follow(cityId));
    }

    /** The order has ended with the city's fall, or another has taken its place. */
    private follow(cityId: number): void {
        const orders = DI.CacheMgr.getCmdWorldCity(cityId)?.tlCmdWorldCityOrder ?? [];
        if (!orders.some(({ endTime }) => endTime === this._endTime)) this.unload();
    }

    override update(): void {
        const minutes = Math.ceil(Math.max(this._endTime - TimeUtil.now(), 0) / MINUTE);
        if (minutes === this._curMin) return;
        this._curMin = minutes;
        this.com.tm('text_time').setVar('time', minutes).flushVars();
    }
}

export const MainUITips = GameLayerProxy.of('MainUITips', LayerMainUITips);
