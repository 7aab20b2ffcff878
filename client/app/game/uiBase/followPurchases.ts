import type { UIBase } from '#framework/layer/UIBase';
import { DI } from '#app/controller/DI';

/** Lets a view ask the server anew whenever a purchase has arrived. */
export function followPurchases(view: UIBase): void {
    DI.Net.addEvent('CmdPayResultBroMsg', view, () => void view.askAnew('quietly'));
}
