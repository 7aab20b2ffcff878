import { nextRise } from '#app/game/model/equip/equipRules';
import { SLOTS } from '#app/game/model/hero/strengthRules';
import type { Goods } from '#app/ref/goodsRules';
import type { CmdEquip } from '#protobuf/messages';
import { checkCanChange, strengthen } from './heroes';
import { refuse } from '../Refusal';
import type { Turn } from '../Turn';

/** A piece that nobody has touched yet. */
export const bareEquip = (commonId: number): CmdEquip => ({
    commonId,
    resId: commonId,
    quality: 0,
    qualityProgress: 0,
    level: 0,
    levelProgress: 0,
    heroId: 0,
    isQualityUp: false,
    tlCmdEquipRefine: [],
    addPro: 0,
});

/**
 * A player has one piece of each kind: a better one takes its place, and keeps what was done to it. One that is given can be
 * worn: it has a star at least. `instead` is what the player had paid for a breakthrough that is now needless or, for a piece
 * that he has already, what forging it takes.
 */
export function winEquip({ role, ref }: Turn, resId: number): { isNew: boolean; instead: readonly Goods[] } {
    const { commonId, ...given } = ref.RefMgrequip.getRef('resId', resId) ?? refuse('notFound');
    const quality = Math.max(given.quality, 1);
    const own = role.CmdEquip[commonId] ?? bareEquip(commonId);
    if (own.quality >= quality) return { isNew: false, instead: nextRise(commonId, ref)!.consume };
    const instead = own.isQualityUp ? nextRise(own.resId, ref)!.consume : [];
    const idle = own.isQualityUp && { isQualityUp: false, startTime: 0, endTime: 0 };
    role.CmdEquip[commonId] = { ...own, ...idle, quality, resId: commonId + quality, qualityProgress: 0 };
    return { isNew: true, instead };
}

/** What a change of a piece was worth to the hero who wears it. */
export const strengthenWearer = (turn: Turn, { heroId }: CmdEquip): string => (heroId ? strengthen(turn, heroId) : '0');

/** Puts a piece on a hero, in place of what he wears there; whoever wore it before does without. */
export function wear(turn: Turn, heroId: number, commonId: number): string {
    const { role, ref } = turn;
    const hero = turn.own('CmdHero', heroId);
    const one = turn.own('CmdEquip', commonId);
    if (!one.quality) refuse('unforged');
    if (one.heroId === heroId) refuse('isWorn');
    checkCanChange(turn, heroId, one.heroId);
    const slot = SLOTS[ref.RefMgrequip.getRef('resId', one.resId)!.type - 1]!;
    if (one.heroId) role.CmdHero[one.heroId]![slot] = 0;
    if (hero[slot]) role.CmdEquip[hero[slot]]!.heroId = 0;
    hero[slot] = commonId;
    one.heroId = heroId;
    return strengthen(turn, heroId);
}

export function takeOff(turn: Turn, heroId: number, commonId: number): string {
    const hero = turn.own('CmdHero', heroId);
    const one = turn.own('CmdEquip', commonId);
    if (one.heroId !== heroId) refuse('isNotWorn');
    checkCanChange(turn, heroId);
    hero[SLOTS[turn.ref.RefMgrequip.getRef('resId', one.resId)!.type - 1]!] = 0;
    one.heroId = 0;
    return strengthen(turn, heroId);
}
