/*
 * Shows goods as `ViewItemBase` does and adds the level where they are a whole skill. Fragments,
 * and skills without a row, get no level here.
 */
import { DI } from '#app/controller/DI';
import { GoodsType } from '#app/ref/goodsRules';
import { type Count, ViewItemBase } from '../ViewItemBase';

/** A skill with its level, or a fragment of one. */
export class ViewSkilltem extends ViewItemBase {
    static override readonly __cname: string = 'ViewSkilltem';

    override updateByRefId(refId: number, count?: Count): void {
        super.updateByRefId(refId, count);
        const skill = this.getGoodsType(refId) === GoodsType.skill && DI.Ref.RefMgrskill.getRef('resId', refId);
        // The id carries the level as its distance from `commonId`: with a `commonId` of 5000, the
        // id 5003 gives level 3.
        if (skill) this.setLevel(this.getLevelStr(refId - skill.commonId));
    }
}
