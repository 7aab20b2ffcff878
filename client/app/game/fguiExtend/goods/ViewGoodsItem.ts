import { BigNum } from '#libutil/BigNum';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { GoodsType } from '#app/ref/goodsRules';
import { type Count, ViewItemBase } from '../ViewItemBase';

const RARE = 5;

/** Items, role properties, titles and fragments of buildings. A reward that came doubled is marked. */
export class ViewGoodsItem extends ViewItemBase {
    static override readonly __cname: string = 'ViewGoodsItem';

    override updateByRefId(refId: number, count?: Count, crit?: unknown): void {
        super.updateByRefId(refId, this.inWords(refId, count));
        if (crit) this.setSelectedPage('crit', 'yes');
        if (DI.Ref.getRefQualityById(refId) === RARE) void this.addItemEffect();
        else this.removeItemEffect();
    }

    private inWords(refId: number, count: Count): Count {
        const type = this.getGoodsType(refId);
        if (type === GoodsType.title) return '';
        const isLarge = type === GoodsType.playerAtt && !!DI.Ref.RefMgrroleProperty.getRef('id', refId)?.isbig;
        // Diamonds are counted one by one where there is room for little.
        if (!isLarge || !count || (this.isSmall && refId === roleProperty.diamond)) return count;
        return /color|\[/.test(String(count)) ? count : BigNum.shortNum(count);
    }
}
