import { DI } from '#app/controller/DI';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import { RequestBattleTest } from '#app/generated/requestMsg/RequestBattleMsg';
import { RequestSystemGm } from '#app/generated/requestMsg/RequestSystemMsg';
import type { MapPoint } from '#app/game/model/world/tileRules';
import { ask } from '#app/net/ask';
import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import { frameBudget } from '#platform/stage/frameBudget';
import { Stage } from '#platform/stage/Stage';
import { Com } from '#platform/ui/Com';
import { Loader } from '#platform/ui/Loader';
import { watchMemory } from './watchMemory';

/** So many pictures stand on a screen at once. */
const AT_ONCE = 40;
const HOUR = 3_600_000;
/** Milliseconds of a frame that isn't late. */
const FRAME = 17;

/** What the benchmark asks of the game. */
const tour = {
    ask,
    /** Gives a developers' command. */
    tell: (cmd: string): Promise<unknown> => tour.ask(RequestSystemGm, { cmd }),

    isAtLogin: (): boolean => DI.GameStateMgr?.getRunning()?.className === 'GameStateLogin',
    isInCity: (): boolean => DI.CtrlMgr.CtrlMainCity.isMainCityEnterFinish,
    toLogin: (): void => DI.GameStateMgr.switchToLogin(),
    toCity: (): void => DI.GameStateMgr.swtichToRunning(),
    toWorld: (): Promise<unknown> => DI.CtrlMgr.getCtrlMainWorld((world) => world.try2World()),

    /** Shows the battle in which all happens that ever can. */
    async fight(): Promise<void> {
        const { tlCmdBattleWrap } = (await tour.ask(RequestBattleTest, { tlCmdTestArmy: [] }))!;
        await DI.CtrlMgr.getCtrlBattle((ctrl) => ctrl.showBattle(enumBattleType.test, tlCmdBattleWrap));
    },

    /** A processor four times slower builds less in the same time. Its frames come on time, however busy this machine is. */
    beSlow(): void {
        frameBudget.slowness = 4;
        const begins = frameBudget.frameBegins.bind(frameBudget);
        frameBudget.frameBegins = (ms) => begins(Math.min(ms, FRAME));
    },

    async toLine(): Promise<void> {
        DI.CtrlMgr.CtrlGoto.gotoFunction('pve');
        await FW.Task.waitUntil(isOpen('BattlePVE'));
    },
    leaveLine: (): Promise<unknown> => DI.CtrlMgr.CtrlPve.leaveBattle(),

    /** To the defence line and to a battle, back to the city, and out into the world. */
    async goRound(): Promise<void> {
        const { CtrlMainCity } = DI.CtrlMgr;
        const toCity = async (): Promise<void> => {
            CtrlMainCity.try2MainCity();
            await FW.Task.waitUntil(() => CtrlMainCity.isMainCityEnterFinish);
        };
        await toCity();
        await tour.toLine();
        await tour.leaveLine();
        await tour.fight();
        await FW.Task.waitUntil(isOpen('Battle'));
        await DI.CtrlMgr.getCtrlBattle((ctrl) => ctrl.closeBattle());
        await toCity();
        await tour.toWorld();
        await FW.Task.waitUntil(isOpen('MainWorld'));
    },

    /** Puts so many marches on the roads, the first ones near the player's main city. */
    async crowd(count: number): Promise<void> {
        const { CacheMgr, CtrlMgr, ModelMgr } = DI;
        const { tileMapUtil } = (await CtrlMgr.getCtrlMainWorld()).mainWorldEcs.mapViewUtil!;
        const place = (id: number): MapPoint => tileMapUtil.getCityPointById(id)!;
        const home = place(ModelMgr.ModelMainWorldCity.getMainCityId(CacheMgr.getCmdRole()!.force));
        const far = ([from]: readonly number[]): number => Math.hypot(place(from!).x - home.x, place(from!).y - home.y);
        const roads = Object.keys(tileMapUtil.tileMap.file.road)
            .map((key) => key.split('_').map(Number))
            .toSorted((a, b) => far(a) - far(b));
        const [one] = CacheMgr.getTlCmdMarch();
        const marches = new Map(
            Array.from({ length: count }, (_, i) => {
                const [fromCityId, toCityId] = roads[Math.floor(i / 2)] as [number, number];
                const time = { startTime: one!.startTime - i * 5000, endTime: one!.endTime + HOUR };
                const cmdMarchNode = { ...one!.cmdMarchNode!, fromCityId, toCityId, ...time };
                return [-i, { ...one!, roleId: -i, ...time, cmdMarchNode }];
            }),
        );
        CacheMgr.getTlCmdMarch = () => [...marches.values()];
        CacheMgr.getCmdMarch = (_hero, roleId) => marches.get(Number(roleId));
        ModelMgr.ModelMarch.isUpdateMarch = true;
    },

    /** Shows every component, every icon and every large picture that there is. */
    async seeAll(): Promise<void> {
        // Pictures are sent to the graphics card all the same.
        Stage.current.draws = false;
        const items = Object.entries(FW.FairyMgr._pacakgeInfo!.itemInfo.tmUrlName);
        const addressesOf = (kind: string): string[] =>
            items.flatMap(([address, { t }]) => (t === kind ? address : []));
        const files = [...ResourceMgr.tmUIIconPath.keys()].map((name) => ResourceMgr.handlePath(name));
        const large = files.filter((path) => path.startsWith('res/'));

        const pictures = [...addressesOf('image'), ...new Set(large)];
        for (let i = 0; i < pictures.length; i += AT_ONCE) {
            const screen = new Com().toParent(Stage.current.root);
            for (const address of pictures.slice(i, i + AT_ONCE)) new Loader().toParent(screen).url = address;
            await rest();
            screen.destroy();
        }
        for (const address of addressesOf('component')) {
            const com = await FW.FairyMgr.createComAsync(address);
            com?.toParent(Stage.current.root);
            await rest();
            FW.FairyMgr.deleteObject(com);
        }
        Stage.current.draws = true;
    },
};

const isOpen = (name: string) => (): boolean => !!UIMgr.instance.getProxyByName(name)?.ui?.enterFinsh;

const rest = (): Promise<void> => new Promise((resolve) => setTimeout(resolve, 20));

declare global {
    var tour: typeof import('./game').tour;
}

globalThis.tour = tour;
watchMemory();
// Whoever watches a page through its debugger keeps what it has logged.
console.log = () => {};
// The game finds its services beside its page.
history.replaceState({}, '', '/');
await import('#main/start');

export { tour };
