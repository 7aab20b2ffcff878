import { ToolSet } from '#framework/base/ToolSet';
import { DI } from '#app/controller/DI';
import type { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { ModelBehavior } from '../ModelBehavior';
import { RedDotBase } from './RedDotBase';
import { redDotRules, whenLit } from './redDotRules';
import type { RedDotType } from './RedDotType';

/** Some rules look through everything that the player owns: each look takes only a part of them. */
const PARTS = 3;
const INTERVAL = 330;

/** Knows which badges are lit, and tells through `CtrlRedDot` when that changes. */
export class ModelRedDot extends ModelBehavior {
    static override readonly __cname = 'ModelRedDot';
    private readonly redDotList = new Map<RedDotType, RedDotBase>();
    private _toolSet: ToolSet | undefined;
    private _updateIndex = 0;

    override afterEnterGame(): void {
        if (this._toolSet) return;
        // Number-like keys come in their order.
        for (const [kind, rule] of Object.entries(redDotRules)) {
            this.redDotList.set(Number(kind), new RedDotBase(Number(kind), rule));
        }
        this._toolSet = ToolSet.createToolSet();
        this._toolSet.addTimer(INTERVAL, this.timeUpdate, this);
    }

    override exit(): void {
        this._toolSet?.destroy();
        this._toolSet = undefined;
        for (const rule of this.redDotList.values()) rule.destroy();
        this.redDotList.clear();
    }

    /** The rule of a kind, while the player is in the game. */
    getRD(redDotType: RedDotType): RedDotBase | undefined {
        return this.redDotList.get(redDotType);
    }

    /** Whether a badge of one of these kinds is lit. */
    isLit(...kinds: readonly (RedDotType | undefined)[]): boolean {
        return kinds.some((kind) => this.redDotList.get(kind!)?.getIsActive());
    }

    /** What the server counts for a kind of reminder. */
    getCmdRemind(remindType: CmdRemindType) {
        return DI.CacheMgr.getCmdRemind(remindType);
    }

    private timeUpdate(): void {
        const rules = [...this.redDotList.values()];
        const size = Math.floor(rules.length / PARTS);
        const first = this._updateIndex * size;
        this._updateIndex = (this._updateIndex + 1) % PARTS;
        // The last part takes what is left over.
        const part = rules.slice(first, this._updateIndex ? first + size : undefined);
        const lit = part.filter(({ isActive }) => isActive);
        const changed = part.filter((rule) => rule.updateChanged());
        for (const rule of changed) {
            if (rule.isActive && !lit.includes(rule)) whenLit[rule.redDotType]?.();
            DI.CtrlMgr.CtrlRedDot.eventProxy.execute(rule.redDotType);
        }
    }
}
