import { DI } from '#app/controller/DI';
import { CAPITAL, CityType } from '#app/game/model/world/cityRules';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RewardStatus } from '#app/game/model/monsterInvasion/monsterRules';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Touch } from '#platform/stage/Touches';
import { Com } from '#platform/ui/Com';
import type { Obj, Point } from '#platform/ui/Obj';
import { Shape } from '#platform/ui/Shape';
import { shownForce } from '../map/shownForce';
import { isOnMinMap } from './LayerMainUIMinMap';
import { LayerMinMapBase } from './LayerMinMapBase';
import { MainWorldMinMapSearchCity } from './PanelMainWorldMinMapSearchCity';

/** What the map can show besides the cities. */
type ShowType = 'showHeroName' | 'showMonsterInvasion' | 'showCityVisible';

const PAGES: Record<ShowType, '英雄' | '异兽' | '视察'> = {
    showHeroName: '英雄',
    showMonsterInvasion: '异兽',
    showCityVisible: '视察',
};
/** From a city's middle in pixels of the map: so near a finger must come. */
const TOUCH = 34;
/** So much of the map's height is in sight at least. */
const LEAST = 300;

const PALE = 0.4;

/** More heroes than these in one city are counted. */
const MOST_NAMES = 2;

type CityRow = RefRows['city'];

/** The world as a map that fills the screen: a tap on a city leads there. It can also show heroes, beasts, or what waits in cities. */
export class LayerMainWorldMinMap extends LayerMinMapBase.of('ui://世界小地图/组件_世界_小地图_缩放') {
    static override readonly __cname = 'LayerMainWorldMinMap';
    /** The next opening begins with what was shown last. */
    static showType: ShowType = 'showHeroName';

    /** Cities to which a tap leads. */
    private readonly tlCityBtn: CityRow[] = [];
    private readonly marks = new Map<CityRow, Com>();
    private readonly names = new Map<CityRow, Com>();
    private markLayer!: Com;
    /** What can be seen of the map: in a wide window it would stand out beside the page. */
    private readonly page = new Shape();

    override init(): void {
        const { com } = this;
        const map = com.tm('map');
        const { mapWidth, mapHeight } = this.mainWorldEcs.mapViewUtil!.tileMapUtil;
        const { height } = com.tm('node_map');
        map.setSize((height * mapWidth) / mapHeight, height);
        com.addChild(this.page).drawRect(0, 0, 0xffffff).touchable = false;
        map.node.mask = this.page.node;
        this.initMap(map);
        for (const city of DI.Ref.RefMgrcity.getRefAll()) this.updateCityLeidaIcon(city);
        this.initCityBtn();
        this.showCityName();
        this.markLayer = map.addChild(new Com());
        this.drawShowViewRect();
        this.moveTo();
        map.setClick(() => {}, this);
        map.setOn('click', this.onClickMap, this);
        com.tm('btn_hero').setClick(() => this.show('showHeroName'), this);
        com.tm('btn_invasion').setClick(() => this.show('showMonsterInvasion'), this);
        com.tm('btn_visible').setClick(() => this.show('showCityVisible'), this);
        com.tm('btn_sign').setClick(() => void DI.CtrlMgr.getCtrlMainWorld((world) => world.signCityList.load()), this);
        com.tm('btn_search').setClick(() => this.proxy.addPanel(MainWorldMinMapSearchCity), this);
        DI.CtrlMgr.CtrlRedDot.follow(this, com.tm('btn_visible'), RedDotType.RDCityVisible);
        this.show(LayerMainWorldMinMap.showType);
        for (const news of ['CmdMonsterChangeBroMsg', 'CmdWorldMonsterInvasionRspMsg'] as const)
            DI.Net.addEvent(news, this, this.updateCmdMonsterChangeBroMsg);
    }

    /** The middle of what the player sees of the world. */
    private get middle(): Point {
        const { x, y, width, height } = this.mainWorldEcs.mapViewUtil!.getScreenRect();
        return { x: (x + width / 2) * this.minWidthScale, y: (y + height / 2) * this.minHeightScale };
    }

    /** The map is larger than its place: it begins with what the player sees of the world, and can be dragged. */
    private moveTo(middle = this.middle): void {
        const { map, com, page } = this;
        const { x, y, width, height } = com.tm('node_map');
        page.setPosition(x, y).setSize(width, height);
        const scale = Math.max(1, height / map.height, width / map.width);
        const [aside, above] = [map.width * scale - width, map.height * scale - height];
        const left = width / 2 - middle.x * scale;
        const top = height / 2 - middle.y * scale;
        map.draggable = true;
        map.dragBounds = { x: x - aside, y: y - above, width: map.width + aside, height: map.height + above };
        map.setScale(scale).setPosition(
            x + Math.min(0, Math.max(-aside, left)),
            y + Math.min(0, Math.max(-above, top)),
        );
    }

    protected override get canSpare(): number {
        return this.com.tm('node_map').height - LEAST;
    }

    /** The phone has been turned. */
    override update(): void {
        super.update();
        const { width, height } = this.com.tm('node_map');
        if (this.page.width !== width || this.page.height !== height) this.moveTo();
    }

    override updateCityLeidaIcon({ id, cityType }: CityRow): void {
        const { leidaIcon2, leidaIcon2Size } = DI.Ref.RefMgrcityType.getRef('type', cityType)!;
        const [icons] = leidaIcon2;
        const [[width, height] = [0, 0]] = leidaIcon2Size;
        if (icons?.length) this.updateCityIcon(icons[shownForce(id) - 1]!, id, width!, height);
    }

    private add<Address extends string>(parent: Com, address: Address, city: CityRow, lift: number): Com {
        const com = FW.FairyMgr.createCom(address, 'pool')! as Com;
        const { x, y } = this.pointOf(city.id);
        const [[, height = 0] = []] = DI.Ref.RefMgrcityType.getRef('type', city.cityType)!.leidaIcon2Size;
        com.name = `cityId_${city.id}`;
        com.touchable = false;
        return com
            .setPivot(0.5, 0.8, true)
            .setPosition(x, y - lift * height)
            .toParent(parent);
    }

    private showCityName(): void {
        const names = this.map.addChild(new Com());
        for (const city of DI.Ref.RefMgrcity.getRefAll()) {
            if (!isOnMinMap(city.cityType)) continue;
            const name = this.add(names, 'ui://世界小地图/组件_世界_小地图_缩放_城池名', city, -0.2).tm('text_name');
            name.text = FW.G_W(city.name);
            this.names.set(city, name);
        }
    }

    // ---- a tap on a city

    initCityBtn(): void {
        const rows = DI.Ref.RefMgrcity.getRefAll();
        const canBeVisited = ({ cityType }: CityRow): boolean =>
            cityType <= CityType.main || DI.Ref.RefMgrcityType.getRef('type', cityType)!.occupyReward.length > 0;
        this.tlCityBtn.push(...rows.filter(canBeVisited));
    }

    private onClickMap({ x, y }: Touch): void {
        const onPage = this.page.globalToLocal(x, y);
        if (!this.page.contains(onPage.x, onPage.y)) return;
        const city = this.signAt(this.marks, x, y) ?? this.signAt(this.names, x, y) ?? this.cityAt(x, y);
        if (!city) return;
        FW.playTap('dianji2');
        void this.mainWorldEcs.cameraAtCity(city.id);
        this.unload();
    }

    /** The city to which a mark or a name belongs; of several, the one whose middle is nearest. */
    private signAt(signs: ReadonlyMap<CityRow, Obj>, x: number, y: number): CityRow | undefined {
        const found = [...signs].flatMap(([city, sign]) => {
            const at = sign.globalToLocal(x, y);
            const far = distance(at, { x: sign.width / 2, y: sign.height / 2 });
            return sign.contains(at.x, at.y) ? { city, far } : [];
        });
        return found.toSorted((a, b) => a.far - b.far)[0]?.city;
    }

    private cityAt(x: number, y: number): CityRow | undefined {
        const at = this.map.globalToLocal(x, y);
        const far = ({ id }: CityRow): number => distance(this.pointOf(id), at);
        const nearest = this.tlCityBtn.reduce((best, city) => (far(city) < far(best) ? city : best));
        return far(nearest) > TOUCH ? undefined : nearest;
    }

    // ---- what else there is to see

    private show(type: ShowType): void {
        LayerMainWorldMinMap.showType = type;
        this.com.setSelectedPage('显示', PAGES[type]);
        this[type]();
    }

    /** Puts marks over the cities that have something to show, and takes all others away. */
    private mark(address: string, textOf: (city: CityRow) => string | undefined): void {
        for (const mark of this.marks.values()) FW.FairyMgr.deleteObject(mark);
        this.marks.clear();
        for (const city of DI.Ref.RefMgrcity.getRefAll()) {
            const text = textOf(city);
            if (text === undefined) continue;
            const mark = this.add(this.markLayer, address, city, 0.8);
            if (text) mark.title = text;
            this.marks.set(city, mark);
        }
    }

    showHeroName(): void {
        this.mark('ui://世界小地图/组件_世界_小地图_缩放_英雄', ({ id }) => {
            const heroes = DI.ModelMgr.ModelMainWorldCity.getCityCmdHero(id);
            const names = heroes.map(({ resId }) => DI.Ref.getRefNameById(resId));
            if (names.length > MOST_NAMES) return StringUtil.format(FW.G_W('{0}等{1}人'), names[0], names.length);
            return names.join(' ') || undefined;
        });
    }

    showMonsterInvasion(): void {
        this.mark('ui://世界小地图/组件_世界_小地图_缩放_异兽入侵', ({ id }) => {
            const beast = DI.ModelMgr.ModelMonsterInvasion.getCityMonsterInvasionInfo(id);
            if (!beast || beast.rewardStatus === RewardStatus.taken) return undefined;
            return DI.Ref.RefMgrmonsterInvasion.getRef('id', beast.monsterId)!.name;
        });
    }

    /** Own cities whose reward waits. Where zombies are in its way, the mark is pale. */
    showCityVisible(): void {
        const { ModelMainWorldCity, ModelRedDot } = DI.ModelMgr;
        const ready = ModelMainWorldCity.getReadyCityIds();
        if (ModelRedDot.isLit(RedDotType.RDCaptialDailyReward)) ready.push(CAPITAL);
        const waiting = new Set([...ModelMainWorldCity.getTlSelfNotTakeCityId(), ...ready]);
        this.mark('ui://世界小地图/组件_世界_小地图_缩放_视察', ({ id }) => (waiting.has(id) ? '' : undefined));
        for (const [{ id }, mark] of this.marks) mark.alpha = ready.includes(id) ? 1 : PALE;
        // Nobody has to look for what can be had.
        if (ready.length && !ready.some((id) => this.isInSight(id))) this.moveTo(this.pointOf(ready[0]!));
    }

    private isInSight(cityId: number): boolean {
        const { x, y } = this.pointOf(cityId);
        const at = this.map.localToGlobal(x, y);
        const onPage = this.page.globalToLocal(at.x, at.y);
        return this.page.contains(onPage.x, onPage.y);
    }

    updateCmdMonsterChangeBroMsg(): void {
        if (LayerMainWorldMinMap.showType === 'showMonsterInvasion') this.showMonsterInvasion();
    }

    override release(): void {
        for (const mark of this.marks.values()) FW.FairyMgr.deleteObject(mark);
    }
}

const distance = (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y);

export const MainWorldMinMap = GameLayerProxy.of('MainWorldMinMap', LayerMainWorldMinMap);
