import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import type { Goods } from '#app/ref/goodsRules';
import type { CmdEquip } from '#protobuf/messages';

/* Which equipment the forge shows, and in which order. */

export type EquipRow = RefRows['equip'];
export type EquipOperation = 'forging' | 'starUp' | 'washAndRefine' | 'strengthen';

/** The page of suits, which has pieces for every place. */
export const SUITS = 0;
/** Pieces of this colour are always offered, so that nobody wonders where to begin. */
const COMMON = 2;
const TOP_QUALITY = 5;

interface Means {
    readonly equips: readonly CmdEquip[];
    /** Whether the player has all that something costs. */
    readonly canPay: (consume: readonly Goods[]) => boolean;
    /** Whether pieces that some servers leave out are here. */
    readonly hasAll: boolean;
}

const heaviestFirst = (rows: readonly EquipRow[], weight: (row: EquipRow) => number): EquipRow[] =>
    rows.toSorted((a, b) => weight(b) - weight(a));

/** Suits come before other pieces, and rare ones before plain ones. */
const worth = ({ resId, sameType, suitQuality }: EquipRow, perSuit: number): number =>
    resId + perSuit * sameType + 100_000 * suitQuality;

/** One row for each piece that an operation can be done with, for a place or for suits. */
export function equipsFor(type: number, operation: string, means: Means, ref: RefBase): EquipRow[] {
    return operation === 'forging' ? forgeable(type, means, ref) : owned(type, operation, means, ref);
}

/** First what can be forged, then what the player has forged. */
function forgeable(type: number, { equips, canPay, hasAll }: Means, ref: RefBase): EquipRow[] {
    const records = new Map(equips.map((one) => [one.commonId, one]));
    const rows = ref.RefMgrequip.getRefAll().filter(
        ({ resId, commonId, exclude_1_7: excluded }) => resId === commonId && (hasAll || !excluded),
    );
    const costOf = ({ resId }: EquipRow): readonly Goods[] | undefined =>
        ref.RefMgrequipQuality.getRef('resId', resId + 1)?.consume;
    const isForged = ({ commonId }: EquipRow): boolean => (records.get(commonId)?.quality ?? 0) > 0;
    const isOffered = (row: EquipRow): boolean => {
        const cost = costOf(row);
        const items = cost?.filter(({ resId }) => resId !== roleProperty.power);
        const isReachable = row.suitQuality === COMMON || records.has(row.commonId) || (!!items && canPay(items));
        return !!cost && isReachable && (type === SUITS ? row.sameType > 0 : row.type === type);
    };
    const open = rows.filter((row) => !isForged(row) && isOffered(row));
    const done = rows.filter((row) => isForged(row) && row.type === type);
    return [
        ...heaviestFirst(open, (row) => {
            const record = records.get(row.commonId);
            const isReady = !record && canPay(costOf(row)!);
            return worth(row, 10_000_000) + (record?.isQualityUp ? 100_000_000 : 0) + (isReady ? 10_000_000 : 0);
        }),
        ...heaviestFirst(done, (row) => worth(row, 10_000_000)),
    ];
}

/** The player's pieces; those that can't rise any further come last. */
function owned(type: number, operation: string, { equips }: Means, ref: RefBase): EquipRow[] {
    const records = new Map(equips.filter(({ quality }) => quality > 0).map((one) => [one.resId, one]));
    const rows = [...records.keys()].flatMap((resId) => ref.RefMgrequip.getRef('resId', resId) ?? []);
    const canRise = (row: EquipRow): boolean => {
        const { quality, level } = records.get(row.resId)!;
        if (operation === 'starUp') return quality < TOP_QUALITY;
        return operation === 'strengthen' && !!ref.RefMgrequipLevel.getRef(['level', 'type'], level + 1, row.type);
    };
    return heaviestFirst(
        rows.filter((row) => (type === SUITS ? row.sameType > 0 : row.type === type)),
        (row) => worth(row, 1_000_000) + (canRise(row) ? 10_000_000 : 0),
    );
}
