import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** Heroes that go to whoever bids most. */
export class CtrlHeroAuction extends CtrlBehavior {
    static override readonly __cname = 'CtrlHeroAuction';
}
