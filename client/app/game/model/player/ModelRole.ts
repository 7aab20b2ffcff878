import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum, type Amount } from '#libutil/BigNum';
import type { CmdRole } from '#protobuf/messages';
import { DIEventType } from '#app/controller/event/DIEventType';
import { DI } from '#app/controller/DI';
import type { Goods } from '#app/ref/goodsRules';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { propertyOf } from './roleRules';

/**
 * The player's wallet: what he owns, and whether that is enough. With `showTip` he reads what he lacks.
 * Large amounts are decimal texts, and are compared to the last digit.
 */
export class ModelRole extends ModelBehavior {
    static override readonly __cname = 'ModelRole';

    /** Whether the player is asked before diamonds are spent. Nobody stores it. */
    showDiamondTips = true;
    /** When the role was made. */
    registerTime = 0;

    get CmdRole(): CmdRole {
        return DI.CacheMgr.getCmdRole()!;
    }

    getProperty({ key }: { key: keyof CmdRole }): number | string | undefined {
        return this.getPropertyByKey(key);
    }

    getPropertyByKey(key: keyof CmdRole): number | string | undefined {
        return DI.CacheMgr.getCmdRole()?.[key];
    }

    getPropertyById(id: number): number | string | undefined {
        return propertyOf(DI.CacheMgr.getCmdRole(), id, DI.Ref);
    }

    isPropertyOKById(cost: Amount, propertyId: number, showTip = false): boolean {
        return check(this.getPropertyById(propertyId), cost, showTip && propertyId);
    }

    isPropertyOKByKey(cost: Amount, key: keyof CmdRole): boolean {
        return BigNum.isGreaterThanOrEqualTo(this.getPropertyByKey(key), cost);
    }

    /** The gold that is missing for a price. */
    getGoldDiffer(price: Amount): string {
        return BigNum.minus(price, this.CmdRole.gold);
    }

    /** A condition of the tutorial: a property and its least amount. */
    isPropertyOKByRef({ id, number }: { id: number; number: Amount }, showTip = false): boolean {
        return this.isPropertyOKById(number, id, showTip);
    }

    /** Goods of any kind. */
    isItemOKById(cost: Amount, goodsId: number, showTip = false): boolean {
        return check(DI.Ref.getRefNumById(goodsId), cost, showTip && goodsId);
    }

    isItemOKByRef({ resId, number }: Goods, showTip = false): boolean {
        return this.isItemOKById(number, resId, showTip);
    }

    /** Of several things that are short, the player reads of the last. */
    isItemOKByTlRef(costs: readonly Goods[] = [], showTip = false): boolean {
        return !costs.findLast((cost) => !this.isItemOKByRef(cost, showTip));
    }

    /** Goes on at once, or after the player has agreed to spend the diamonds. */
    isUseDiamond(amount: number, callback: () => void, mustShow = false, purpose = ''): void {
        if (amount > 0 && (this.showDiamondTips || mustShow)) {
            DI.CtrlMgr.CtrlCommon.showUseDiamondTips(amount, callback, mustShow, purpose);
        } else callback();
    }

    /** The same for goods or for a purpose, "刷新商品", which the question names. */
    spendDiamonds(
        purpose: Goods | readonly Goods[] | string,
        amount: number,
        callback: () => void,
        mustShow = false,
    ): void {
        this.isUseDiamond(amount, callback, mustShow, typeof purpose === 'string' ? purpose : buying([purpose].flat()));
    }

    checkIsMilitaryRankMax(): boolean {
        return !DI.Ref.RefMgrmilitaryRank.getRef('id', this.CmdRole.militaryRank + 1);
    }

    /** Shows gold that is sure to come before the server has confirmed it. */
    addGold(amount: Amount): void {
        DI.CacheMgr.foreseeRole({ gold: BigNum.sumToArray([this.CmdRole.gold, amount]) });
        DI.DIEvent.dispatchEvent(DIEventType.updateRes);
    }
}

function buying(goods: readonly Goods[]): string {
    const words = goods.map(({ resId, number }) => {
        const name = DI.Ref.getRefNameById(resId);
        return Number(number) === 1 ? name : `${name}×${BigNum.shortNum(number)}`;
    });
    return StringUtil.format(FW.G_W('购买{0}'), words.join('、'));
}

function check(owned: Amount, cost: Amount, tipFor: number | false): boolean {
    const isEnough = BigNum.isGreaterThanOrEqualTo(owned, cost);
    if (!isEnough && tipFor) DI.showTip(StringUtil.format(FW.G_W('{0}不足'), DI.Ref.getRefNameById(tipFor)));
    return isEnough;
}
