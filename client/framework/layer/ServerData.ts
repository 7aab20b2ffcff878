import type { Com } from '#platform/ui/Com';
import type { Timer } from '../base/Timer';
import { FWEventCenter } from '../event/FWEventCenter';
import { FWEventType } from '../event/FWEventType';
import { FairyMgr } from '../fgui/FairyMgr';
import { NetSocket } from '../net/NetSocket';
import { sizeOnPhone } from './stagePlaces';
import type { UIBase } from './UIBase';

/** Milliseconds for which a view that opens waits for its answer: on a good line it never shows itself empty. */
const PATIENCE = 300;
/** Milliseconds after midnight in which the server's day has begun, too, whosever clock is ahead. */
const NEW_DAY = 1000;

/** What a view shows and only the server knows. */
export class ServerData {
    isThere = false;
    private isAsking = false;
    private timer: Timer | undefined;
    private offer: Com<'ui://提示/组件_没有回应'> | undefined;

    constructor(private readonly view: UIBase) {}

    /** The view opens. */
    async begin(): Promise<void> {
        const { view } = this;
        if (!view.askServer) return;
        NetSocket.msgEventProxy.addListener('reconnectSuccess', view, this.askAgain);
        FWEventCenter.instance.eventProxy.addListener(FWEventType.theNextDay, view, this.onNextDay);
        FWEventCenter.instance.setViewResizeEvent(view, this.fitOffer);
        // Tabs enter again and again.
        view.toolSet.removeTimer(this.timer);
        if (view.askServerEvery) this.timer = view.toolSet.addTimer(view.askServerEvery, this.followOthers);
        await Promise.race([this.ask(), new Promise((resolve) => view.toolSet.addDelay(PATIENCE, resolve))]);
    }

    /** As long as nothing is there, the view says when no answer came, and offers to try again. */
    async ask(how?: 'quietly'): Promise<void> {
        const { view } = this;
        this.isAsking = true;
        await view.attempt(async () => {
            if (await view.askServer!(how)) this.isThere = true;
        });
        this.isAsking = false;
        if (view.destroyed || view.disabled) return;
        if (this.isThere) this.withdrawOffer();
        else this.makeOffer();
    }

    private readonly askAgain = (): void => {
        if (this.view.isEnter) void this.ask('quietly');
    };

    /** An offer to try again stays until the player takes it. */
    private readonly followOthers = (): void => {
        if (this.isThere && !this.isAsking && this.view.isVisible) this.askAgain();
    };

    private readonly onNextDay = (): void => void this.view.toolSet.addDelay(NEW_DAY, this.askAgain);

    private makeOffer(): void {
        const place = this.view.getOfferPlace();
        if (!place || this.offer) return;
        this.offer = FairyMgr.instance.createCom('ui://提示/组件_没有回应')!;
        this.offer.name = 'offer';
        this.offer.toCenterParent(place).setPivot(0.5, 0.5);
        this.fitOffer();
        this.offer.tm('btn_retry').setClick(() => void this.ask(), this.view);
    }

    private readonly fitOffer = (): void => {
        const { offer } = this;
        if (!offer) return;
        // A tab is drawn larger with its screen.
        const place = offer.parent!;
        const drawn = place.localToGlobal(1, 0).x - place.localToGlobal(0, 0).x;
        offer.setScale(sizeOnPhone() / drawn);
    };

    private withdrawOffer(): void {
        FairyMgr.instance.deleteObject(this.offer);
        this.offer = undefined;
    }
}
