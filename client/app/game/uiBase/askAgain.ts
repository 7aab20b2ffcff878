import { FWEventType } from '#framework/event/FWEventType';
import { FW } from '#framework/FW';
import type { UIBase } from '#framework/layer/UIBase';
import { DI } from '#app/controller/DI';

/** The server's day has begun by then, whosever clock is ahead. */
const NEW_DAY = 1000;

/** Lets a view ask the server anew whenever a purchase has arrived. */
export function followPurchases(view: UIBase): void {
    DI.Net.addEvent('CmdPayResultBroMsg', view, () => void view.askAnew('quietly'));
}

/** Lets a view ask the server anew when a day has begun. */
export function followDays(view: UIBase): void {
    const ask = (): void => void view.toolSet.addDelay(NEW_DAY, () => void view.askAnew('quietly'));
    FW.FWEvent.eventProxy.addListener(FWEventType.theNextDay, view, ask);
}
