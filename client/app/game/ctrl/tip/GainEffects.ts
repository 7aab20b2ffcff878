import { Clock } from '#framework/base/Clock';
import { FW } from '#framework/FW';
import { UIOrder } from '#framework/layer/UIOrder';
import { BigNum } from '#libutil/BigNum';
import { Stage } from '#platform/stage/Stage';
import type { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';
import { tween } from '#platform/ui/tween';
import { DI } from '#app/controller/DI';
import { MainCitySortingOrder } from '../mainCity/MainCitySortingOrder';

/** What can fly; the bank pays gold. */
type FlyKind = 'gold' | 'bank' | 'diamond';

const PACKAGE = 'ui://公用_资源飘动动画/';
export const LEVEL_UP = 'ui://功能建筑/组件_特效_主城地图建筑_升级特效';
/** Buildings in the city are larger than in dialogs. */
const LOT_SCALE = 1.5;
const ICONS = 4;
/** A flight so many milliseconds after the last one of its kind has fewer icons. */
const SOON = 200;
/** What is gained at one place within so many milliseconds rises as one number. */
const TOGETHER = 500;

/** Shows what the player gains: how much it is, and how it flies to where it is counted. */
export class GainEffects {
    private readonly _tmFlyTime = new Map<FlyKind, number>();
    private _lastBankEffIndex = 2;
    /** The number that has set off last. */
    private rising: { from: Obj; since: number; sum: number | string; write: () => void } | undefined;

    /** From something in the city to the resource bar. True once the first icon is there. */
    async showShouJiAni(com: Obj, kind: FlyKind = 'gold'): Promise<boolean> {
        const { x, y } = com.localToGlobal();
        const target = DI.CtrlMgr.CtrlMainUI.mainUITop.placeOf(kind === 'diamond' ? 'diamond' : 'gold');
        return !!target && this.showFlyResToPos(com, x, y, target.x, target.y, kind);
    }

    /** Between two points of the stage. */
    async showFlyResToPos(
        com: Obj,
        x: number,
        y: number,
        tx: number,
        ty: number,
        kind: FlyKind = 'gold',
        count = 0,
    ): Promise<boolean> {
        const row = DI.Ref.RefMgrroleProperty.getRef('key', kind === 'bank' ? 'gold' : kind);
        if (!cityCom() || !row) return false;
        if (kind !== 'diamond') void this.burst(com, kind);
        const icons = Math.min(count || ICONS, this.isSoon(kind) ? ICONS - 1 : ICONS);
        const flights: Promise<void>[] = [];
        for (let number = 1; number <= icons; number++) {
            const icon = await FW.FairyMgr.createComAsync(`${PACKAGE}组件_资源收集_${number}`, 'pool');
            if (!icon) break;
            icon.tm('com').icon = `ui://公用0/${row.littleIcon}`;
            icon.sortingOrder = UIOrder.TipBuildUpgrade;
            icon.toParent(Stage.current.root).setPosition(x, y);
            icon.tmt('t0').play();
            await FW.Task.delay(50 * number);
            flights.push(flyAndEnd(icon, tx, ty, 800));
        }
        await flights[0];
        return true;
    }

    private isSoon(kind: FlyKind): boolean {
        const now = Clock.now();
        const last = this._tmFlyTime.get(kind) ?? 0;
        this._tmFlyTime.set(kind, now);
        return now - last < SOON;
    }

    /** Coins jump from where they are taken. */
    private async burst(com: Obj, kind: FlyKind): Promise<void> {
        if (kind === 'bank') this._lastBankEffIndex = 3 - this._lastBankEffIndex;
        const name = kind === 'bank' ? `组件_特效_收集钱_银行_0${this._lastBankEffIndex}` : '组件_特效_收集钱';
        await playInCity(PACKAGE + name, MainCitySortingOrder.MAIN_CITY_COLLECT_MONEY_EFFECT, com);
    }

    /** A building has grown: dust and light. */
    async showGrowth(lot: Obj): Promise<void> {
        const { MAIN_CITY_COLLECT_MONEY_EFFECT } = MainCitySortingOrder;
        await playInCity(LEVEL_UP, MAIN_CITY_COLLECT_MONEY_EFFECT, lot, (effect) => effect.setScale(LOT_SCALE));
    }

    /** "+n" rises from something in the city. */
    async showResNumAni(com: Obj, n: number | string, short = true, prefix = '', centre = false): Promise<void> {
        const now = Clock.now();
        if (this.rising?.from === com && now - this.rising.since < TOGETHER) {
            this.rising.sum = BigNum.sumToArray([this.rising.sum, n]);
            this.rising.write();
            return;
        }
        const rising = { from: com, since: now, sum: n, write: (): void => {} };
        this.rising = rising;
        const order = MainCitySortingOrder.MAIN_CITY_COLLECT_NUM_EFFECT;
        await playInCity(`${PACKAGE}组件_特效_金钱数值飘动效`, order, com, (effect) => {
            effect.setSelectedPage('图片字', prefix ? '否' : '是');
            const title = effect.tm(prefix ? 'title' : 'title_imgfont');
            rising.write = () => {
                title.text = `${prefix}+${short ? BigNum.shortNum(rising.sum) : rising.sum}`;
                title.x = centre ? -title.width / 2 : 0;
            };
            rising.write();
        });
    }

    /** Something bought flies into the bag, within `parent`. */
    async playFlyShopGoodItem(
        x: number,
        y: number,
        tx: number,
        ty: number,
        resId: number,
        count: number | string,
        parent: Com,
    ): Promise<void> {
        const goods = await FW.FairyMgr.createComAsync('ui://公用0组件/组件_购买动画');
        if (!goods) return;
        if (parent.destroyed) {
            goods.destroy();
            return;
        }
        goods.tm('show_item').updateByRefId(resId, count);
        goods.toParent(parent).setPosition(x, y);
        goods.tmt('t0').play();
        await flyAndEnd(goods, tx, ty, 1000);
    }
}

const cityCom = (): Com | undefined => DI.CtrlMgr.CtrlMainCity.mainCityEcs?.rootCom;

const flyAndEnd = (obj: Obj, x: number, y: number, ms: number): Promise<void> =>
    new Promise((resolve) => {
        tween(obj, { x, y }, ms, {
            ease: 'expoInOut',
            onEnd: () => {
                FW.FairyMgr.deleteObject(obj);
                resolve();
            },
        });
    });

/** Plays an effect where something stands on the city's map, unless the player has left it meanwhile. */
async function playInCity(address: string, order: number, { x, y }: Obj, fill?: (effect: Com) => void): Promise<void> {
    const city = cityCom();
    if (!city) return;
    const effect = await FW.FairyMgr.createComAsync(address, 'pool');
    if (!effect) return;
    if (city.destroyed) {
        FW.FairyMgr.deleteObject(effect);
        return;
    }
    fill?.(effect);
    effect.sortingOrder = order;
    effect.toParent(city).setPosition(x, y);
    effect.tmt('t0').play(() => FW.FairyMgr.deleteObject(effect));
}
