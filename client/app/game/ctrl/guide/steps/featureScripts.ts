import type { Steps } from '#framework/task/Coroutine';
import { UIMgr } from '#framework/layer/UIMgr';
import type { BattleECS } from '#battle/BattleECS';
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import type { Obj } from '#platform/ui/Obj';
import { DI } from '#app/controller/DI';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { COMMON, recruitCost } from '#app/game/ctrl/heroZhaomu/recruitCost';
import { useOf } from '#app/game/model/bag/bagRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { goalOf } from '../errands';
import { isBusy, isOpen, type ScriptBase } from '../ScriptBase';

/** What some modes tell of a fight after its result. */
const REPORTS = ['DuplicateArenaBattleRecord', 'HeroRelicReport'];

/** The player watches a fight as long as he likes. From its result he is led back to where he came from. */
export function* watchFight(
    at: ScriptBase,
    onResult?: (battle: BattleECS) => void,
    findWay = (field: BattleECS) => field.guide_wayOut(),
): Steps {
    const { battle } = yield* at.await(DI.CtrlMgr.getCtrlBattle());
    const isClosed = (): boolean => !isOpen('Battle');
    yield* at.expect(() => !isClosed());
    yield* at.free(() => isClosed() || battle.battleECS?.isStepWaitResult());
    if (battle.battleECS) onResult?.(battle.battleECS);
    const report = (): string | undefined => REPORTS.find(isOpen);
    yield* at.letUse(
        () => battle.battleECS && findWay(battle.battleECS),
        {},
        () => isClosed() || report(),
    );
    if (report()) yield* at.tap(at.child(report()!, '按钮_确定'), {}, isClosed);
    yield* at.expect(() => isClosed() && !isBusy());
    yield* at.wait(300);
}

/** Steps at features with a screen of their own. */
export const featureScripts = {
    /** Heroes join: those whose fragments are complete, and whoever is drawn, as often as a task asks for. */
    *recruit(at: ScriptBase): Steps {
        const { CtrlHero, CtrlHeroZhaomu } = DI.CtrlMgr;
        const { ModelHero } = DI.ModelMgr;
        const hasHeroes = goalOf(enumCondition.heroes);
        const joining = ModelHero.getTlHeroInfoByType(0).tlNotHero.find(({ resId }) =>
            ModelHero.checkHeroCanActive(resId),
        );
        if (hasHeroes && joining) {
            CtrlHero.heroList.load();
            yield* at.expect(() => CtrlHero.heroList.ui?.isComplete);
            const hasJoined = (): boolean => !!DI.CacheMgr.getCmdHero(joining.resId) || !isOpen('HeroList');
            yield* at.tap(() => CtrlHero.heroList.ui?.guide_getHeroCom(joining.resId), at.params, hasJoined);
            yield* at.expect(hasJoined);
            yield* at.wait(1000);
            yield* at.free(() => !isOpen('NewHero'));
            return yield* at.leaveAll('HeroList');
        }
        const isDone = hasHeroes ?? goalOf(enumCondition.recruits);
        CtrlHeroZhaomu.heroZhaomu.load();
        yield* at.expect(() => CtrlHeroZhaomu.heroZhaomu.ui?.isComplete);
        do {
            const hasDrawn = (): boolean => isOpen('ProxyLayerHeroDrawCardGet') || !isOpen('ProxyHeroZhaomu');
            yield* at.tap(at.child('ProxyHeroZhaomu', `btn_${COMMON}`), {}, hasDrawn);
            yield* at.expect(hasDrawn);
            // Whoever is new is presented over the cards.
            const hasSeen = (): boolean => !isOpen('ProxyLayerHeroDrawCardGet');
            yield* at.tap(at.child('ProxyLayerHeroDrawCardGet', 'btn_close'), {}, hasSeen);
            yield* at.expect(hasSeen);
        } while (isDone && !isDone() && isOpen('ProxyHeroZhaomu') && recruitCost(COMMON).isEnough);
        yield* at.leaveAll('ProxyHeroZhaomu');
    },

    /** Somebody drives out into the wilderness; who has come back is welcomed first. */
    *explore(at: ScriptBase): Steps {
        const { ModelCityExploration } = DI.ModelMgr;
        const { mainCityExploration } = DI.CtrlMgr.CtrlMainCity;
        yield* at.run_try2City();
        mainCityExploration.load();
        yield* at.expect(() => mainCityExploration.ui?.isComplete);
        const isClosed = (): boolean => !mainCityExploration.isLoad;
        if (ModelCityExploration.isShowExplorationBtn()) {
            if (ModelCityExploration.getHeroExplorationEndTime() <= TimeUtil.now()) {
                yield* at.tap(at.child('MainCityExploration', 'btn_receive'), {}, isClosed);
                yield* at.letPass('ProxyRewardGet');
            }
            return yield* at.leaveAll('MainCityExploration');
        }
        yield* at.tap(() => mainCityExploration.ui?.guide_getHeroCom(), at.params, isClosed);
        yield* at.tap(at.child('MainCityExploration', 'btn_go'), {}, isClosed);
        yield* at.expect(isClosed);
    },

    /** A fight for the newest stage of the relics. */
    *relic(at: ScriptBase): Steps {
        const relics = yield* at.await(DI.CtrlMgr.getCtrlCtrlHeroRelic());
        yield* at.run_try2City();
        relics.openLayerHeroRelicMain();
        yield* at.expect(() => relics.heroRelicMain.ui?.isComplete && relics.info);
        yield* at.enter('HeroRelicStage', () => relics.heroRelicMain.ui?.guide_getStage());
        yield* at.enter('HeroRelicSelectHero', at.child('HeroRelicStage', 'btn_fight'));
        const isClosed = (): boolean => !isOpen('HeroRelicSelectHero');
        yield* at.tap(at.child('HeroRelicSelectHero', '按钮_挑战'), {}, isClosed);
        let remedy: Com | undefined;
        yield* watchFight(at, undefined, (field) => (remedy ??= field.guide_remedy()) ?? field.guide_wayOut());
        // Whoever has lost is on his way to what he lacks.
        if (!remedy) UIMgr.instance.unLoadAll();
    },

    /** An item in the bag is used; of a box that lets him choose the player takes what he likes. */
    *useItem(at: ScriptBase, { resId }: { resId: number }): Steps {
        const { BagMain } = DI.CtrlMgr.CtrlBag;
        yield* at.run_try2City();
        yield* at.enter('BagMain', at.child('MainUIBottom', '按钮_功能_背包'), { isSpotlight: true });
        yield* at.expect(() => BagMain.tabInitFinish);
        const items = () => BagMain.getRunningTab()?.ui?.com.tmone<List | undefined>('list');
        yield* at.enter('ItemInfoUse', () => rowWith(items(), resId));
        const panel = useOf(resId, DI.Ref) === 'choose' ? 'ItemUseSelect' : 'ItemUse';
        yield* at.enter(panel, at.child('ItemInfoUse', 'btn_use'));
        const before = DI.ModelMgr.ModelBag.getBagItemNum(resId);
        const isUsed = (): boolean => DI.ModelMgr.ModelBag.getBagItemNum(resId) < before || !isOpen(panel);
        yield* at.letUse(at.child(panel, 'btn_use'), at.params, isUsed);
        yield* at.letPass('ProxyRewardGet');
        yield* at.leaveAll('BagMain');
    },
};

/** The row of a list that shows some goods. */
function rowWith(list: List | undefined, resId: number): Obj | undefined {
    for (let i = 0; list && i < list.itemCount; i++) {
        if ((list.getItemData(i) as { resId: number }).resId !== resId) continue;
        list.scrollToView(i);
        return list.itemOf(i);
    }
    return undefined;
}
