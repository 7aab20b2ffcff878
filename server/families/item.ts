/*
 * Turns items into what they hold, one kind at a time or all at once, and reports the points that
 * opened boxes bring. ItemUse and ItemUseAll both go through use, which picks the way by kind:
 * boxes of luck, boxes with a choice, or fixed effects. ItemOpenBox goes straight to openBoxes
 * with a limit of its own.
 */
import type { RefBase } from '#app/generated/refGen/RefBase';
import { itemType } from '#app/generated/refGen/RefEnum';
import type { CmdGoods } from '#protobuf/messages';
import type { Family } from '.';
import { chooseFromBoxes, isLucky, nextPoint, openBoxes, takePointReward, useUp } from '../player/boxes';
import { grant } from '../player/goods';
import { refuse } from '../Refusal';
import type { Turn } from '../Turn';

export const item: Family = {
    /** Boxes are opened, and what holds a fixed amount of goods is turned into them. */
    ItemUse: (turn, { resId, number, chooseResId }) => ({ tlCmdGoods: use(turn, resId, number, chooseResId) }),

    /** Opens and unpacks whatever needs no choice, a limited number of each kind. */
    ItemUseAll(turn) {
        const { ref } = turn;
        // The kinds are settled before anything is opened, so a kind that first turns up in a box
        // waits for the next request.
        const kinds = Object.values(turn.roleNow.CmdItem).filter(
            ({ resId, number }) => number > 0 && isPlain(resId, ref),
        );
        if (!kinds.length) refuse('nothingToUse');
        // Different items can bring the same goods, which are added up by id: 30000 and 500 become
        // one entry of 30500. The sums are bigint, so large amounts stay exact.
        const found = new Map<number, bigint>();
        for (const { resId, number } of kinds) {
            for (const goods of use(turn, resId, Math.min(number, mostAtOnce(ref)))) {
                found.set(goods.id, (found.get(goods.id) ?? 0n) + BigInt(goods.number));
            }
        }
        return { tlCmdGoods: [...found].map(([id, number]) => ({ id, number: String(number) })) };
    },

    // ---- boxes

    ItemBoxInfo: (turn) => ({ nextPoint: nextPoint(turn), point: turn.role.boxPoints }),

    ItemOpenBox(turn, { resId, number }) {
        const { value: most } = turn.ref.RefMgrgameConfig.getRef('key', 'openBoxNum');
        const tlCmdGoods = openBoxes(turn, resId, number, most);
        return { point: turn.role.boxPoints, tlCmdGoods };
    },

    ItemTakePointReward(turn) {
        // Comes first, because both the points and the next threshold are read after the reward
        // has changed them.
        const tlCmdGoods = takePointReward(turn);
        return { nextPoint: nextPoint(turn), point: turn.role.boxPoints, tlCmdGoods };
    },
};

const mostAtOnce = (ref: RefBase): number => ref.RefMgrgameConfig.getRef('key', 'bagAutoUseMaxNum').value;

/** Resources, and boxes that leave it to luck. */
const isPlain = (resId: number, ref: RefBase): boolean =>
    ref.RefMgritem.getRef('resId', resId)?.type === itemType.resource || isLucky(resId, ref);

function use(turn: Turn, resId: number, number: number, chosen?: number): CmdGoods[] {
    const { ref } = turn;
    const most = mostAtOnce(ref);
    if (isLucky(resId, ref)) return openBoxes(turn, resId, number, most);
    if (ref.RefMgritemBox.getRef('boxResId', resId)) return chooseFromBoxes(turn, resId, number, most, chosen);
    // Each effect is multiplied by the number used: 3 items of 10000 give 30000. Effects without
    // an id or an amount drop out, and an unknown item has none, so it is refused before anything
    // is used up.
    const goods = (ref.RefMgritem.getRef('resId', resId)?.effects ?? []).flatMap(({ resId: id, number: each }) =>
        id && each ? { resId: id, number: number * each } : [],
    );
    if (!goods.length) refuse('notUsable');
    useUp(turn, resId, number, most);
    return grant(turn, goods);
}
