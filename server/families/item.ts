import type { Family } from '.';
import { nextPoint, openBoxes, takePointReward } from '../boxes';
import { grant, spend } from '../goods';
import { refuse } from '../Refusal';

export const item: Family = {
    /** What holds a fixed amount of goods is turned into them. */
    ItemUse(turn, { resId, number }) {
        if (turn.ref.RefMgritemBox.getRef('boxResId', resId)) return { tlCmdGoods: openBoxes(turn, resId, number) };
        const effects = turn.ref.RefMgritem.getRef('resId', resId)?.effects ?? [];
        const goods = effects.flatMap(({ resId: id, number: each }) =>
            id && each ? { resId: id, number: number * each } : [],
        );
        if (!goods.length) refuse('该道具不能使用');
        if (number < 1) refuse('数量错误');
        if (number > turn.ref.RefMgrgameConfig.getRef('key', 'bagAutoUseMaxNum').value) refuse('超出单次使用数量');
        spend(turn, [{ resId, number }]);
        return { tlCmdGoods: grant(turn, goods) };
    },

    // ---- boxes

    ItemBoxInfo: (turn) => ({ nextPoint: nextPoint(turn), point: turn.role.boxPoints }),

    ItemOpenBox(turn, { resId, number }) {
        const tlCmdGoods = openBoxes(turn, resId, number);
        return { point: turn.role.boxPoints, tlCmdGoods };
    },

    ItemTakePointReward(turn) {
        const tlCmdGoods = takePointReward(turn);
        return { nextPoint: nextPoint(turn), point: turn.role.boxPoints, tlCmdGoods };
    },
};
