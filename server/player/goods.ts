import { goodsKinds, GoodsType, goodsType, isHeld, type Goods, together } from '#app/ref/goodsRules';
import { enumCondition, itemType, roleProperty } from '#app/generated/refGen/RefEnum';
import type { CmdGoods } from '#protobuf/messages';
import { winBuilding } from './buildings';
import { count } from './counts';
import { winEquip } from './equipment';
import { bringHero, fragmentsOf } from './heroes';
import { Refusal, refuse } from '../Refusal';
import { countSpent } from '../trade/ledger';
import { winTitle } from './titles';
import type { Turn } from '../Turn';

/* Taking and giving goods of every kind. Nothing else may change an amount: the check after each turn compares. */

/** The records that hold goods by number. */
export const STOCKS = [...new Set(Object.values(goodsKinds).flatMap(({ stock }) => stock ?? []))];

/** The most that a number on the wire can hold; what may grow larger is a decimal text. */
const MOST = 2n ** 31n - 1n;

export function held(turn: Turn, resId: number): bigint {
    const key = propertyKey(turn, resId);
    return BigInt(key ? turn.role.CmdRole[key] : (turn.role[stockOf(resId)][resId]?.number ?? 0));
}

/** The field of the role that holds the goods, if one does. */
function propertyKey({ ref }: Turn, resId: number) {
    const key = ref.RefMgrroleProperty.getRef('id', resId)?.key;
    return !key || isHeld(key) ? key : refuse('noSuchGoods', resId);
}

/** Takes goods; refuses when the player has too little. */
export function spend(turn: Turn, goods: readonly Goods[]): void {
    for (const { resId, number } of goods) change(turn, resId, -amount(number));
}

/** Gives goods, and returns them as responses show them: a hero who is there already comes as fragments. */
export function grant(turn: Turn, goods: readonly Goods[]): CmdGoods[] {
    return goods.flatMap(({ resId, number }) => {
        const more = amount(number);
        switch (more && goodsType(resId)) {
            case GoodsType.hero:
                return grantHero(turn, resId, Number(more));
            case GoodsType.title:
                winTitle(turn, resId, Number(more));
                break;
            case GoodsType.equip: {
                const { isNew, instead } = winEquip(turn, resId);
                const given = grant(turn, instead);
                if (!isNew) return given;
                break;
            }
            case GoodsType.build:
                winBuilding(turn, resId);
                break;
            default:
                change(turn, resId, more);
        }
        return { id: resId, number: String(number) };
    });
}

/** What was given by and by, for one pop-up. */
export const summedUp = (given: readonly CmdGoods[]): CmdGoods[] =>
    together(given.map(({ id, number }) => ({ resId: id, number }))).map(({ resId, number }) => ({
        id: resId,
        number: String(number),
    }));

/** Gives what the player can hold, and says what is left. */
export function grantWhatFits(turn: Turn, goods: readonly Goods[]): { given: CmdGoods[]; left: Goods[] } {
    const given: CmdGoods[] = [];
    const left = goods.filter((one) => {
        try {
            given.push(...grant(turn, [one]));
            return false;
        } catch (error) {
            if (!(error instanceof Refusal)) throw error;
            return true;
        }
    });
    return { given, left };
}

function grantHero(turn: Turn, resId: number, number: number): CmdGoods[] {
    const isNew = !turn.role.CmdHero[resId];
    const again = number - Number(isNew);
    if (isNew) bringHero(turn, resId);
    return [
        ...(isNew ? [{ id: resId, number: '1' }] : []),
        ...(again ? grant(turn, [fragmentsOf(resId, again, turn.ref)]) : []),
    ];
}

/** Takes speed-up items, and returns the milliseconds that they are worth. */
export function spendTime(turn: Turn, itemId: number, number: number): number {
    const item = turn.ref.RefMgritem.getRef('resId', itemId);
    const seconds = (item?.type === itemType.speedUp && item.effects[0]?.time) || refuse('cannotSpeedUp');
    if (number < 1) refuse('wrongNumber');
    spend(turn, [{ resId: itemId, number }]);
    return number * seconds * 1000;
}

function amount(number: number | string): bigint {
    const n = BigInt(number);
    return n >= 0n ? n : refuse('wrongNumber');
}

function change(turn: Turn, resId: number, by: bigint): void {
    const { role, moved, roleId } = turn;
    const property = turn.ref.RefMgrroleProperty.getRef('id', resId);
    const left = held(turn, resId) + by;
    if (left < 0n && property) refuse('short', property.name);
    if (left < 0n) refuse('itemShort');
    const key = propertyKey(turn, resId);
    const isText = key && typeof role.CmdRole[key] === 'string';
    if (!isText && left > MOST) refuse('tooMany');
    if (key) Object.assign(role.CmdRole, { [key]: isText ? String(left) : Number(left) });
    else role[stockOf(resId)][resId] = { resId, number: Number(left) };
    if (resId === roleProperty.diamond && by < 0n) countSpent(turn, -Number(by));
    // The gun of the defence line grows with all that was ever earned.
    if (resId === roleProperty.gold && by > 0n) count(turn, enumCondition.goldEarned, Number(by));
    if (resId === roleProperty.achievement && by > 0n) {
        count(turn, enumCondition.merit, Number(by));
        role.merit += Number(by);
    }
    const move = `${roleId} ${resId}`;
    moved[move] = (moved[move] ?? 0n) + by;
}

function stockOf(resId: number): (typeof STOCKS)[number] {
    return goodsKinds[goodsType(resId)]?.stock ?? refuse('noSuchGoods', resId);
}
