import { ONLY } from '#app/ref/skillRules';
import { int, list, optional, record, ref, rowOf } from '#tools/ref/table';
import attribute from './attribute';

/** A better value of an attribute. */
export const bonus = record({
    attribute: ref('attribute'),
    value: int,
    /** Whom alone it is for: a place in `ONLY`. */
    type: optional(int),
    targetType: optional(int),
});
export const bonuses = list(bonus);

export type Attribute = (typeof attribute)['rows'][number]['key'];

export type Only = Exclude<(typeof ONLY)[number], ''>;

export interface Bonus {
    readonly attribute: number;
    readonly value: number;
    readonly type?: number;
}

export const raises = (key: Attribute, value: number, only?: Only): Bonus => ({
    attribute: rowOf(attribute, key).id,
    value,
    ...(only && { type: ONLY.indexOf(only) }),
});

/** How much of a plain bonus, in thousandths, others count for. */
const SHARE: Partial<Record<Attribute, number>> = {
    armyRate: 0.4,
    harm: 0.5,
    resistance: 0.5,
    dodge: 0.5,
    critHarm: 2,
    healing: 2,
    marchSpeed: 2,
    speed: 0.2,
};

/** A bonus that is worth as much as so many thousandths of plain attack or defence. */
export const raisesBy = (plain: number, key: Attribute, only?: Only): Bonus =>
    raises(key, key === 'first' ? 1 : Math.max(Math.round(plain * (SHARE[key] ?? 1)), 1), only);

/** Bonuses as players read them: "前军攻击+8%，速度+10". */
export const inWords = (list: readonly Bonus[]): string => list.map(one).join('，');

function one({ attribute: id, value, type = 0 }: Bonus): string {
    const { key, name, isRate } = attribute.rows.find((row) => row.id === id)!;
    if (key === 'first') return name;
    return `${ONLY[type]}${name}${value < 0 ? '-' : '+'}${isRate ? `${Math.abs(value) / 10}%` : Math.abs(value)}`;
}
