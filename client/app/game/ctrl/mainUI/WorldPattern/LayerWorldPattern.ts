/*
 * Draws who holds the world and leads the player to his force's next goal. Holders come from the
 * cached cities; which goals were rewarded and which reward waits comes from `askServer`. Both
 * sources end in `updateView`, which redraws the areas, the counts, the goals and the reward
 * together. A change of a city only sets a flag, and `update` does the work later. The reward
 * state also goes to `CtrlWorldPattern` for its badge.
 */
import { DI } from '#app/controller/DI';
import { RequestForceCityInfo, RequestForceTakeCityReward } from '#app/generated/requestMsg/RequestForceMsg';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { ForceAreas } from '#app/game/ctrl/utils/ForceAreas';
import { CityType, NOBODY } from '#app/game/model/world/cityRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import type { MainWorldEcs } from '#mainWorld/MainWorldEcs';
import type { MapViewUtil } from '#mainWorld/map/MapViewUtil';
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';

const FORCES = [1, 2, 3];
/** Kinds of cities that are counted. */
const KINDS = [CityType.diamonds, CityType.depot, CityType.fort, CityType.town, CityType.stronghold] as const;

/** The whole world in the colours of the forces, and the next city that the player's force strives for. */
export class LayerWorldPattern extends GameLayer.of('ui://世界格局/组件_世界格局') {
    static override readonly __cname = 'LayerWorldPattern';
    protected override readonly _ruleKey = 'shijiegeju';

    private _mapViewUtil!: MapViewUtil;
    private areas!: ForceAreas;
    /**
     * The first goal not yet reached, set by `myForceOccupy`; undefined when all are reached.
     */
    private goToCity: RefRows['city'] | undefined;
    /** Goals for which the player has had his reward. */
    private isComPlete: readonly number[] = [];
    /** The goal whose reward waits. */
    private occupyCityId = 0;
    private isStale = false;

    override async initAsync(): Promise<void> {
        const { mainWorldEcs } = await DI.CtrlMgr.getCtrlMainWorld();
        // The world's own map is only borrowed; a map loaded here belongs to this window, which
        // has to destroy it.
        this._mapViewUtil = mainWorldEcs.mapViewUtil ?? (await this.loadMap(mainWorldEcs));
    }

    /** Whoever is in the world has the map already. */
    private async loadMap(mainWorldEcs: MainWorldEcs): Promise<MapViewUtil> {
        const view = mainWorldEcs.getNewMapViewUtil(this.container, this.container);
        // Registered before the load is awaited, so the cleanup is in place even if loading fails.
        this.toolSet.addDefer(() => view.destroy());
        await view.loadTileMap('world.json');
        return view;
    }

    override init(): void {
        const { com } = this;
        this.areas = new ForceAreas(com.tm('map'), this._mapViewUtil, forceOf);
        com.tm('list').init(this, this.drawForce);
        com.tm('list_goal').initVirtualList(this, this.drawGoal);
        com.tm('按钮_前往').setClick(this.goToWorldCity, this);
        com.tm('按钮_领取').setClick(() => void this.getCityReward(), this);
        // A burst of changes costs one redraw, not one each.
        DI.CacheMgr.setEventUpdate('CmdWorldCity', this, () => (this.isStale = true));
        // Only areas and counts are drawn here. Goals and reward wait for the reply to
        // `askServer`, without which a goal once held and lost would look unreached.
        void this.areas.draw();
        com.tm('list').update(FORCES);
        DI.CtrlMgr.CtrlWorldPattern.hasSee();
    }

    /** Which goals are reached, and whether a reward waits. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestForceCityInfo, {}, how);
        if (!reply) return false;
        // A missing `cityId` becomes 0, which stands for no waiting reward throughout this class.
        [this.isComPlete, this.occupyCityId] = [reply.tlCityId, reply.cityId ?? 0];
        this.updateView();
        return true;
    }

    /** However many cities have fallen, all is drawn anew once. */
    override update(): void {
        if (this.isStale) this.updateView();
    }

    private updateView(): void {
        this.isStale = false;
        void this.areas.draw();
        this.com.tm('list').update(FORCES);
        this.myForceOccupy();
        this.showForceReward();
    }

    private drawForce(_: number, item: Com<'ui://世界格局/组件_世界格局_阵营'>, force: number): void {
        const held = DI.CacheMgr.getTlCmdWorldCity().filter((city) => city.force === force);
        const types = held.map(({ id }) => DI.Ref.RefMgrcity.getRef('id', id)!.cityType);
        item.setSelectedPage('本阵营', force === DI.CacheMgr.getCmdRole()!.force ? '是' : '否');
        item.tm('com_force_tag').updateByRefId(force);
        item.tm('text_force').text = DI.Ref.RefMgrforce.getRef('id', force)!.name;
        // Counts every city held, also of kinds outside `KINDS`, so the numbers per kind may add
        // up to less.
        item.tm('text_all').setVar('num', held.length).flushVars();
        for (const kind of KINDS) item.tm(`text_${kind}`).text = String(types.filter((type) => type === kind).length);
    }

    // ---- the next city

    private get goals(): readonly number[] {
        return DI.Ref.RefMgrforce.getRef('id', DI.CacheMgr.getCmdRole()!.force)?.city ?? [];
    }

    /** The force holds it, or has held it: its reward was taken, or waits. */
    private isReached(cityId: number): boolean {
        const isRewarded = cityId === this.occupyCityId || this.isComPlete.includes(cityId);
        return isRewarded || forceOf(cityId) === DI.CacheMgr.getCmdRole()!.force;
    }

    private myForceOccupy(): void {
        const { com, goals } = this;
        // Follows the order of the force's list: with the second goal held and the first never
        // reached, the first is still the next one.
        const next = goals.find((id) => !this.isReached(id));
        this.goToCity = next === undefined ? undefined : DI.Ref.RefMgrcity.getRef('id', next);
        const name = this.goToCity?.name ?? FW.G_W('已完成所有占领!');
        com.tm('text_cityName').setVar('name', name).flushVars();
        // Comes after `goToCity` is set, since `drawGoal` compares each row with it.
        com.tm('list_goal').update(goals);
        this.pointAtGoal();
    }

    private drawGoal(_: number, item: Com<'ui://世界格局/组件_世界格局_目标城'>, cityId: number): void {
        item.tm('text_name').text = DI.Ref.RefMgrcity.getRef('id', cityId)!.name;
        const isHeld = forceOf(cityId) === DI.CacheMgr.getCmdRole()!.force;
        const next = cityId === this.goToCity?.id ? '下一座' : '未占领';
        // Holding it now goes before having held it, and that before being next. Of goals A, B, C
        // with A lost after its reward and C held, A shows 曾占领, B 下一座 and C 已占领.
        item.setSelectedPage('状态', isHeld ? '已占领' : this.isReached(cityId) ? '曾占领' : next);
    }

    private pointAtGoal(): void {
        const map = this.com.tm('map');
        map.setSelectedPage('目标', this.goToCity ? '有' : '无');
        const point = this.goToCity && this._mapViewUtil.getCityPointById(this.goToCity.id);
        if (!point) return;
        const goal = map.tm('goal');
        const { mapWidth, mapHeight } = this._mapViewUtil.tileMapUtil;
        // Scales from the size of the tile map to that of the small map: a city at 3000 of 6000
        // lands at 300 on a map 600 wide.
        const x = (point.x / mapWidth) * map.width;
        const y = (point.y / mapHeight) * map.height;
        // Centres the marker on the city and sets its lower edge there: 40 wide at x = 300, it
        // starts at 280.
        goal.setPosition(x - goal.width / 2, y - goal.height);
        // Every redraw comes through here; a running animation is left alone so that it doesn't
        // jump back to its start.
        if (!goal.tmt('t0').playing) goal.tmt('t0').play(undefined, -1);
    }

    private goToWorldCity(): void {
        // Kept in a local, as the camera callback may run after the window is gone.
        const { goToCity } = this;
        if (!goToCity) return DI.showTip(FW.G_W('当前无城市可占领！'));
        this.unload();
        void DI.CtrlMgr.getCtrlMainWorld((world) => void world.mainWorldEcs.cameraAtCity(goToCity.id));
    }

    // ---- rewards

    private showForceReward(): void {
        const [reward] = DI.Ref.RefMgrforce.getRef('id', DI.CacheMgr.getCmdRole()!.force)!.reward;
        if (reward) this.com.tm('com_item').updateByRefId(reward.resId, reward.number);
        this.com.setSelectedPage('可领取', this.occupyCityId ? '是' : '否');
        // With 0 no city is found and the name is cleared.
        const taken = DI.Ref.RefMgrcity.getRef('id', this.occupyCityId)?.name ?? '';
        this.com.tm('text_taken').setVar('name', taken).flushVars();
        DI.CtrlMgr.CtrlWorldPattern.setReward(this.occupyCityId > 0);
    }

    private async getCityReward(): Promise<void> {
        // The id is held across the request, because a reply to `askServer` may change the field
        // meanwhile.
        const { occupyCityId } = this;
        const reply = await this.ask(RequestForceTakeCityReward, { cityId: occupyCityId });
        if (!reply) return;
        // The taken goal has to enter this list before `occupyCityId` moves on, or a goal lost
        // since would count as unreached. If 12 is taken and the reply names 15, 12 stays reached
        // and the reward of 15 can be fetched next.
        this.isComPlete = [...this.isComPlete, occupyCityId];
        this.occupyCityId = reply.cityId ?? 0;
        this.updateView();
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }
}

/**
 * A city missing from the cache counts as held by nobody, so callers need no check of their own.
 */
const forceOf = (cityId: number): number => DI.CacheMgr.getCmdWorldCity(cityId)?.force ?? NOBODY;

export const ProxyLayerWorldPattern = GameLayerProxy.of('ProxyLayerWorldPattern', LayerWorldPattern);
