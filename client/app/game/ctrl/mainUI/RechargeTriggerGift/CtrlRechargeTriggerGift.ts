import type { CmdRechargeTriggerGiftActiveBroMsg, CmdTriggerGiftInfo } from '#protobuf/messages';
import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** Gifts that the server offers for a short time. There is no window yet that could show them. */
export class CtrlRechargeTriggerGift extends CtrlBehavior {
    static override readonly __cname = 'CtrlRechargeTriggerGift';
    /** Those on offer; nothing before they were first asked for. */
    giftIdList: CmdTriggerGiftInfo[] | undefined;

    /** The window may open by itself once more. */
    needOpenAgain(): void {}

    /** Opens the window, at the gift of the message if one is given. */
    openTriggerGift(_firstPageInfo?: CmdRechargeTriggerGiftActiveBroMsg): void {}
}
