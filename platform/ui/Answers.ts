import type { Com } from './Com';
import { Group } from './Group';
import type { Obj, Size } from './Obj';
import { SELF } from './packed';
import type { Plan } from './Plan';

/**
 * Keeps a component in its layout while pages, sizes and texts change. The build has measured how each child answers
 * to each cause; here the answers are only added up, so places that code has set survive.
 */
export class Answers {
    /** How far each cause has been answered. */
    private readonly given = new Map<string, number>();
    /** What the layout expects of the children with a size of their own: only the difference moves others. */
    private readonly expected = new Map<Obj, Size>();
    /** What each page-dependent attribute was set to. */
    private readonly looks: unknown[] = [];
    private grownWidth = 0;
    private grownHeight = 0;

    constructor(
        private readonly com: Com,
        private readonly plan: Plan,
        private readonly kids: readonly Obj[],
    ) {
        for (const at of plan.movers) {
            const { w, h } = plan.com.kids[at]!;
            this.expected.set(kids[at]!, { width: w, height: h });
        }
        plan.targets.forEach(({ attribute, base }, i) => {
            if (attribute !== 'shown') this.looks[i] = base;
        });
    }

    /** Brings a new component to its first pages, and to the texts and sizes it was built with. */
    start(): void {
        this.plan.targetsOf.forEach((_, controller) => this.pageChanged(controller, -1, 0));
        for (const kid of this.expected.keys()) this.childGrew(kid);
    }

    pageChanged(controller: number, before: number, now: number): void {
        this.give(`${controller}.${before}`, 0);
        this.give(`${controller}.${now}`, 1);
        for (const at of this.plan.targetsOf[controller]!) this.applyLook(at, controller);
    }

    private applyLook(at: number, controller: number): void {
        const { child, attribute, base, by } = this.plan.targets[at]!;
        const kid = child === SELF ? this.com : this.kids[child]!;
        const page = (of: number): number => this.com.controllers[of]!.selectedIndex;
        if (attribute === 'shown') {
            kid.showOnPage(
                controller,
                by.every((one) => one.controller !== controller || !!one.values[page(controller)]),
            );
            return;
        }
        let value = base;
        for (const one of by) value = one.values[page(one.controller)] ?? value;
        if (value === this.looks[at]) return;
        this.looks[at] = value;
        kid.look(attribute, value);
    }

    /** The component's size has been changed, by the layout itself or from outside. */
    sized(): void {
        const { w, h } = this.plan.com;
        this.give('W', this.com.width - w - this.grownWidth);
        this.give('H', this.com.height - h - this.grownHeight);
    }

    /** The children that get taller with the component, and by how much of each pixel. */
    get stretched(): [kid: Obj, share: number][] {
        const moves = this.plan.moves.get('H') ?? [];
        return moves.flatMap(([, child, , , , dh]) => (dh > 0 && child !== SELF ? [[this.kids[child]!, dh]] : []));
    }

    /** The children whose own height moves what stands around them. */
    get pushing(): Obj[] {
        return [...this.expected.keys()].filter(({ auto }) => auto & 2);
    }

    childGrew(kid: Obj): void {
        const expected = this.expected.get(kid);
        if (!expected) return;
        const { auto, kidIndex, shown } = kid;
        if (auto & 1) this.give(`w${kidIndex}`, shown ? kid.width - expected.width : 0);
        if (auto & 2) this.give(`h${kidIndex}`, shown ? kid.height - expected.height : 0);
    }

    private give(cause: string, amount: number): void {
        const moves = this.plan.moves.get(cause);
        const both = this.plan.both.get(cause);
        if (!moves && !both) return;
        const more = amount - (this.given.get(cause) ?? 0);
        if (Math.abs(more) < 1e-6) return;
        this.given.set(cause, amount);
        for (const [, child, dx, dy, dw, dh] of moves ?? []) {
            if (child === SELF) this.growSelf(dw * more, dh * more);
            else this.moveKid(this.kids[child]!, dx * more, dy * more, dw * more, dh * more);
        }
        for (const [product, other] of both ?? []) this.give(product, amount * (this.given.get(other) ?? 0));
    }

    /** A size that the layout around the component has fixed stays, and the children make room instead. */
    private growSelf(dw: number, dh: number): void {
        this.grownWidth += dw;
        this.grownHeight += dh;
        const { com, free } = this;
        com.setSize(com.width + (free & 1 ? dw : 0), com.height + (free & 2 ? dh : 0));
        this.sized();
    }
    private get free(): number {
        return this.com.kidIndex < 0 ? 3 : this.com.auto;
    }

    /** How much of the component's size comes from its pages and texts. */
    get growth(): Size {
        return { width: this.free & 1 ? this.grownWidth : 0, height: this.free & 2 ? this.grownHeight : 0 };
    }

    private moveKid(kid: Obj, dx: number, dy: number, dw: number, dh: number): void {
        if (dx || dy) {
            if (kid instanceof Group) kid.setPlace(kid.x + dx, kid.y + dy);
            else kid.setPosition(kid.x + dx, kid.y + dy);
        }
        if (!dw && !dh) return;
        const expected = this.expected.get(kid);
        if (expected) {
            if (kid.auto & 1) expected.width += dw;
            if (kid.auto & 2) expected.height += dh;
        }
        // A list is no higher by itself for having more in it.
        const own = this.plan.com.kids[kid.kidIndex]?.t === 'list' ? 0 : kid.auto;
        kid.setSize(kid.width + (own & 1 ? 0 : dw), kid.height + (own & 2 ? 0 : dh));
        if (expected) this.childGrew(kid);
    }
}
