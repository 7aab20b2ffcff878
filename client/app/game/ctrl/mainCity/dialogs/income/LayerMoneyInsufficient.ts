import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { goldOf, itemsNeeded } from './goldItemRules';
import { MoneyUse } from './PanelMoneyUse';

/** Sold in the shop; all others come from the packs on offer. */
const IN_SHOP = [210_002, 210_003];

/** The section of the tutorial that tells where money comes from, and the chapter from which on nobody needs it. */
const EARN_SECTION = 3950;
const KNOWS_THE_CITY = 7;

/** The items that give gold, when something costs more than the player has. Loaded with what he lacks, and gone once he has it. */
export class LayerMoneyInsufficient extends GameLayer.of('ui://建筑系统/组件_钞票不足')<number | string> {
    static override readonly __cname = 'LayerMoneyInsufficient';

    /** The gold that he needs. */
    price = '0';

    override init(goldDiffer: number | string): void {
        const { com } = this;
        this.price = BigNum.sumToArray([this.gold, goldDiffer]);
        com.tm('list').init(this, this.renderListItem);
        com.tm('btn_use').setClick(() => this.openUse(this.items.find(getOwned)), this);
        DI.CacheMgr.setEventChange('CmdItem', this, this.updateView);
        DI.CacheMgr.setEventChange('CmdRole', this, this.updateView);
        this.updateView();
    }

    /** A newcomer is led to it each time. */
    override enter(): void {
        const isNew = DI.ModelMgr.ModelChapterTask.curPieceId < KNOWS_THE_CITY;
        if (isNew) DI.CtrlMgr.CtrlGuide.excuteGuideByRefId(EARN_SECTION);
    }

    private get gold(): string {
        return DI.ModelMgr.ModelRole.CmdRole.gold;
    }
    private get items(): readonly number[] {
        return DI.Ref.RefMgrgameConfig.getRef('key', 'moneyInsufficientItem').value;
    }

    private updateView(): void {
        const { com, items, gold, price } = this;
        if (BigNum.isGreaterThanOrEqualTo(gold, price)) return this.unload();
        com.tm('text_missing').text = BigNum.shortNum(BigNum.minus(price, gold));
        Object.assign(com.tm('bar'), { max: Number(price), value: Number(gold) });
        com.tm('bar').title = `${BigNum.shortNum(gold)}/${BigNum.shortNum(price)}`;
        com.tm('text_income').text = whenEnough(Number(BigNum.minus(price, gold)));
        com.tm('btn_use').enabled = items.some(getOwned);
        com.tm('list').update(items);
    }

    private renderListItem(_: number, row: Com<'ui://建筑系统/组件_钞票不足_行'>, itemId: number): void {
        const owned = getOwned(itemId);
        const needed = itemsNeeded(BigNum.minus(this.price, this.gold), goldOf(itemId, DI.Ref), owned);
        row.tm('com_item').updateByRefId(itemId);
        row.tm('text_name').text = DI.Ref.getRefNameById(itemId);
        row.tm('text_had').setVar('had', owned).flushVars();
        row.tm('text_need').text = `x${needed}`;
        row.setSelectedPage('文本', owned ? '使用' : '前往');
        row.tm('btn_ok').setClick(() => (owned ? this.openUse(itemId) : this.goAndGet(itemId)), this);
    }

    private openUse(itemId: number | undefined): void {
        if (itemId) this.proxy.addPanel(MoneyUse, { itemId, price: this.price });
    }

    private goAndGet(itemId: number): void {
        const { CtrlShop, CtrlActivity } = DI.CtrlMgr;
        if (IN_SHOP.includes(itemId)) CtrlShop.openLayerShopMain('ProxyTabShopResource');
        else CtrlActivity.openWelfareMain('ProxyTabActivitySuper');
    }
}

export const MoneyInsufficient = GameLayerProxy.of('MoneyInsufficient', LayerMoneyInsufficient);

/** Where the missing gold comes from by itself: some of it waits on the roofs, and how long the city takes for the rest. */
function whenEnough(missing: number): string {
    const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
    const waiting = subBuildingProduce
        .getAllLotCmdBuilding()
        .reduce((sum, { resId }) => sum + subBuildingProduce.getBuildCollect(resId), 0);
    if (waiting >= missing) return FW.G_W('各家屋顶上攒的钱已经够了，先去收');
    const income = Number(subBuildingProduce.getAllBuildProduce());
    if (!income) return '';
    const time = TimeUtil.roughly((missing - waiting) / income);
    const isMuch = waiting > missing / 10;
    const [words, gold] = isMuch
        ? [FW.G_W('屋顶上攒着{0}，收了再等{1}就够了'), waiting]
        : [FW.G_W('全城每秒进账{0}，{1}后就够了'), income];
    return StringUtil.format(words, BigNum.shortNum(gold), time);
}

const getOwned = (itemId: number): number => DI.ModelMgr.ModelBag.getBagItemNum(itemId);
