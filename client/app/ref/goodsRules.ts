import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';

/** Something that is given, paid or owned. Amounts beyond 2^53 are decimal texts. */
export interface Goods {
    readonly resId: number;
    readonly number: number | string;
}

/** The kinds of goods. */
export enum GoodsType {
    playerAtt = 1,
    item = 2,
    build = 3,
    buildFragment = 4,
    soldier = 5,
    hero = 6,
    heroFragment = 7,
    skill = 8,
    skillFragment = 9,
    tech = 10,
    equip = 11,
    task = 12,
    title = 13,
    heroAwake = 16,
    chip = 17,
}

/** The kind of a goods id, which follows from its first digits: every kind but the role properties has a block of 100,000 ids. */
export function goodsType(id: number): GoodsType {
    if (id < 100_000) return GoodsType.playerAtt;
    const block = Math.floor(id / 100_000);
    return block === 18 ? GoodsType.chip : block;
}

/** As the id of a reward in a request: all that are ready. */
export const ALL = -1;

interface GoodsKind {
    /** The table that describes such goods. */
    table: string;
    /** Fragments and awakenings are described by the thing they belong to; this row of `idConfig` says how far its id lies below theirs. */
    offset?: 'buildFragment' | 'heroFragment' | 'skillFragment' | 'heroAwake';
    /** The records that say how many a player has, if he can have several. */
    stock?: 'CmdItem' | 'CmdFragment' | 'CmdSoldier' | 'CmdAwake';
}

export const goodsKinds: { readonly [Type in GoodsType]?: GoodsKind } = {
    [GoodsType.playerAtt]: { table: 'roleProperty' },
    [GoodsType.item]: { table: 'item', stock: 'CmdItem' },
    [GoodsType.build]: { table: 'building' },
    [GoodsType.buildFragment]: { table: 'building', offset: 'buildFragment', stock: 'CmdFragment' },
    [GoodsType.soldier]: { table: 'soldier', stock: 'CmdSoldier' },
    [GoodsType.hero]: { table: 'hero' },
    [GoodsType.heroFragment]: { table: 'hero', offset: 'heroFragment', stock: 'CmdFragment' },
    [GoodsType.skill]: { table: 'skill' },
    [GoodsType.skillFragment]: { table: 'skill', offset: 'skillFragment', stock: 'CmdFragment' },
    [GoodsType.tech]: { table: 'tech' },
    [GoodsType.equip]: { table: 'equip' },
    [GoodsType.title]: { table: 'title' },
    [GoodsType.heroAwake]: { table: 'hero', offset: 'heroAwake', stock: 'CmdAwake' },
    [GoodsType.chip]: { table: 'chip' },
};

/** The id of what fragments or an awakening belong to; of other goods their own. */
export function wholeOf(id: number, { RefMgridConfig }: Pick<RefBase, 'RefMgridConfig'>): number {
    const { offset } = goodsKinds[goodsType(id)] ?? {};
    return offset ? id - RefMgridConfig.getRef('key', offset).fragmentFormula : id;
}

/** So many times the same. */
export const times = (goods: readonly Goods[], count: number): Goods[] =>
    goods.map(({ resId, number }) => ({ resId, number: Number(number) * count }));

/** One entry for each kind of goods, and none for nothing. */
export function together(goods: readonly Goods[]): Goods[] {
    const sums = new Map<number, number>();
    for (const { resId, number } of goods) sums.set(resId, (sums.get(resId) ?? 0) + Number(number));
    return [...sums].filter(([, number]) => number).map(([resId, number]) => ({ resId, number }));
}

/** What a place in a ranking is paid. The rows name one place each, or the first and the last of several. */
export const rewardOfPlace = (
    place: number,
    rows: readonly { index: readonly number[]; reward: readonly Goods[] }[],
): readonly Goods[] => rows.findLast(({ index }) => place >= index[0]! && place <= index.at(-1)!)?.reward ?? [];

type Property = RefRows['roleProperty']['key'];

/** Points of tasks belong to their list, and no record of the role holds them. */
export const isHeld = (key: Property): key is Exclude<Property, 'points'> => key !== 'points';
