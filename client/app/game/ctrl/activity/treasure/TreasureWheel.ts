/*
 * Draws prizes on a wheel and turns its hand to what was won. `show` sets the prizes and must come
 * before `turn`, which looks for the won goods among them. `turn` moves the hand with a timer, or
 * skips that, and leads to `end`, which stops the timer and shows the goods. `toolSet` owns the
 * timer and also tells whether the wheel turns.
 */
import { ToolSet } from '#framework/base/ToolSet';
import type { Com } from '#platform/ui/Com';
import type { CmdGoods } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { Goods } from '#app/ref/goodsRules';
import { TimeUtil } from '#app/utils/TimeUtil';

interface Prize {
    goods: readonly Goods[];
    weight: number;
}

/** Whole turns before the hand stops, and how long all of it takes. */
const [TURNS, DURATION, FRAME] = [4, 3000, 16];
const ROUND = 360;

/** A wheel of eight prizes. Its hand stops at what was won, of several at the rarest; then the goods pop up. */
export class TreasureWheel {
    /** There while it turns. */
    private toolSet: ToolSet | undefined;
    private prizes: readonly Prize[] = [];
    private won: readonly CmdGoods[] = [];

    constructor(private readonly com: Com<'ui://活动/组件_转盘'>) {
        this.show([]);
    }

    get isTurning(): boolean {
        return !!this.toolSet;
    }

    show(prizes: readonly Prize[]): void {
        this.prizes = prizes;
        // With fewer than eight prizes the remaining slots are hidden.
        for (let slot = 0; slot < 8; slot++) {
            const goods = prizes[slot]?.goods[0];
            const item = this.com.tm(`item${slot}`);
            item.showTips = true;
            item.visible = !!goods;
            if (goods) item.updateByRefId(goods.resId, goods.number);
            this.com.tm(`text${slot}`).text = goods ? DI.Ref.getRefNameById(goods.resId) : '';
        }
        this.light();
    }

    /** Lights a slot, or none. */
    private light(at?: number): void {
        // Both undefined and -1 match no slot, so all lights go out.
        for (let slot = 0; slot < 8; slot++) this.com.tm(`light${slot}`).visible = slot === at;
    }

    turn(won: readonly CmdGoods[], isSkipped: boolean): void {
        this.won = won;
        const slot = this.slotOf(won);
        const hand = this.com.tm('指针');
        // The middle of the slot: slot 2 of 8 gives 2.5 / 8 * 360 = 112.5 degrees.
        const goal = ((slot + 0.5) / this.prizes.length) * ROUND;
        // Goods that match no prize are shown at once, without moving the hand.
        if (isSkipped || slot < 0) {
            if (slot >= 0) hand.rotation = goal;
            this.light(slot);
            return this.end();
        }
        this.light();
        const from = hand.rotation % ROUND;
        // From 112.5 to a goal of 22.5 it is 1440 + 22.5 - 112.5 = 1350 degrees, so the hand
        // always runs forward.
        const way = TURNS * ROUND + goal - from;
        const start = TimeUtil.LocalNow();
        this.toolSet = ToolSet.createToolSet();
        this.toolSet.addTimer(FRAME, () => {
            const share = Math.min((TimeUtil.LocalNow() - start) / DURATION, 1);
            // Slows towards the end: after half the time, 1 - 0.5 ** 3 = 87.5% of the way is done.
            hand.rotation = from + way * (1 - (1 - share) ** 3);
            if (share < 1) return;
            this.light(slot);
            this.end();
        });
    }

    private slotOf(won: readonly CmdGoods[]): number {
        // The number won is a string, so the prize's number is converted before comparing.
        const slots = won.map(({ id, number }) =>
            this.prizes.findIndex(({ goods: [one] }) => one!.resId === id && String(one!.number) === number),
        );
        const found = slots.filter((slot) => slot >= 0);
        return found.toSorted((a, b) => this.prizes[a]!.weight - this.prizes[b]!.weight)[0] ?? -1;
    }

    /** Shows what was won, also when the window closes while the hand turns. */
    end(): void {
        this.toolSet?.destroy();
        this.toolSet = undefined;
        const { won } = this;
        // Emptied before showing, so another `end` doesn't show the same goods twice.
        this.won = [];
        if (won.length) DI.CtrlMgr.CtrlTip.showRewardGet(won);
    }
}
