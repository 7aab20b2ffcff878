import { SELF, type LookAttribute, type Move, type PackedCom, type PackedKid } from './packed';

/** One attribute of one child, and what each controller's pages make of it. */
export interface Target {
    child: number;
    attribute: LookAttribute;
    /** The value as built, where no page speaks. */
    base: unknown;
    by: { controller: number; values: unknown[] }[];
}

/** A packed component made ready for building it many times. */
export class Plan {
    readonly moves = new Map<string, Move[]>();
    /** For a cause its answers together with another: "a*b", and that other. */
    readonly both = new Map<string, [product: string, other: string][]>();
    readonly targets: Target[] = [];
    /** For each controller, the places in `targets` that it speaks of. */
    readonly targetsOf: number[][];
    /** The children whose own size moves others. */
    readonly movers: number[];
    /** How many objects it makes, once somebody has counted them. */
    count: number | undefined;

    constructor(readonly com: PackedCom) {
        for (const move of com.moves ?? []) {
            const list = this.moves.get(move[0]);
            if (list) list.push(move);
            else this.moves.set(move[0], [move]);
            const [a, b] = move[0].split('*') as [string, string?];
            if (b === undefined || list) continue;
            this.both.set(a, [...(this.both.get(a) ?? []), [move[0], b]]);
            this.both.set(b, [...(this.both.get(b) ?? []), [move[0], a]]);
        }
        this.movers = com.kids
            .map((_, at) => at)
            .filter((at) => [`w${at}`, `h${at}`].some((cause) => this.moves.has(cause) || this.both.has(cause)));
        this.targetsOf = (com.pages ?? []).map(() => []);
        for (const [controller, child, attribute, values] of com.looks ?? []) {
            let at = this.targets.findIndex((one) => one.child === child && one.attribute === attribute);
            if (at < 0) {
                const base = child === SELF ? undefined : asBuilt(com.kids[child]!, attribute);
                at = this.targets.push({ child, attribute, base, by: [] }) - 1;
            }
            this.targets[at]!.by.push({ controller, values });
            const of = this.targetsOf[controller]!;
            if (!of.includes(at)) of.push(at);
        }
    }

    /** Whether anything in it depends on pages, sizes or texts. */
    get answers(): boolean {
        return this.moves.size > 0 || this.targets.length > 0;
    }
}

function asBuilt(kid: PackedKid, attribute: LookAttribute): unknown {
    if (attribute === 'shown') return true;
    return (kid as unknown as Record<string, unknown>)[attribute];
}
