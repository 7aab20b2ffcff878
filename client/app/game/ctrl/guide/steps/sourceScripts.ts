import type { Steps } from '#framework/task/Coroutine';
import { UIMgr } from '#framework/layer/UIMgr';
import { DI } from '#app/controller/DI';
import { lackFor } from '../lacks';
import type { ScriptBase } from '../ScriptBase';
import { itemWith, type Source, sourceOf } from '../sources';
import { earn } from './cityScripts';
import { featureScripts } from './featureScripts';
import { lineScripts } from './lineScripts';
import { raiseLimit } from './rankScripts';

type Lead = (at: ScriptBase, isEnough: () => boolean, goods: number) => Steps;

const LEADS: { readonly [From in Source]: Lead } = {
    bag: (at, _, goods) => featureScripts.useItem(at, { resId: itemWith(goods)! }),
    city: (at, isEnough) => earn(at, isEnough),
    income: (at) => lineScripts.pveProfit(at, {}),
    recruits: (at) => featureScripts.recruit(at),
    boxes: (at, isEnough) => lineScripts.openBox(at, { isEnough }),
    line: (at, isEnough) => lineScripts.fire(at, { isEnough }),
};

/** Steps to what the player needs before he can do what he was sent for. */
export const sourceScripts = {
    /** To where there is more of it at this moment, or to whatever raises the limit that is in his way. */
    *mendLack(at: ScriptBase): Steps {
        const { errand } = DI.CtrlMgr.CtrlGuide;
        const lack = errand && lackFor(errand.completeCondition);
        if (lack?.limit) return yield* raiseLimit(at, lack.limit.field, lack.limit.amount);
        const { goods } = lack ?? {};
        UIMgr.instance.unLoadAll();
        if (!goods) return;
        const source = sourceOf(goods);
        const isEnough = (): boolean =>
            lackFor(errand!.completeCondition)?.goods !== goods || sourceOf(goods) !== source;
        yield* LEADS[source](at, isEnough, goods);
    },
};
