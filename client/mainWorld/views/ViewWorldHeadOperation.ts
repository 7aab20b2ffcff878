import { DI } from '#app/controller/DI';
import { activeMark, activeOrder, GameOrder } from '#app/game/model/world/orderRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Bar } from '#platform/ui/Bar';
import type { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';
import { waitsInCity } from './headRules';
import { HeroFan } from './HeroFan';
import { ViewWorldCitySign } from './ViewWorldCitySign';
import { onTap } from './ViewWorldIObjtem';

const SECONDS_OF_HOUR = 3600;

/** What can stand over a city: its component, its layer, and how large it is on the screen. */
const MARKERS = {
    siege: ['ui://国战令/组件_特效_攻城令', 'siegeOrderCommandCom', 0.7],
    garrison: ['ui://国战令/组件_特效_守城令', 'garrisonOrderCommandCom', 0.7],
    sign: ['ui://世界/组件_世界_城池标记', 'signCommandCom', 0.7],
    head: ['ui://世界/组件_世界_头部', 'headCom', 1.05],
    war: ['ui://世界/组件_世界_城池国战图标', 'countryWar', 1.05],
} as const;
type Marker = keyof typeof MARKERS;

/** What stands over a city: orders and marks of the force, what waits there for the player, and his heroes. */
export class ViewWorldHeadOperation extends ViewWorldCitySign {
    static override readonly __cname = 'ViewWorldHeadOperation';

    private readonly markers = new Map<Marker, Com>();
    private heroes: HeroFan | undefined;
    private _diamond = -1;

    override load(parent: Com, cityCom: Com): void {
        this.stand(parent, cityCom, 'headCom');
        DI.DIEvent.setTouchStartEvent(this, this.touchStartLister);
    }

    /** The diamonds' bar moves with each frame. */
    override update(ms: number): void {
        super.update(ms);
        this.updateDiamond();
    }

    protected override look(): void {
        this.updateHeroAcatar();
    }

    override setVisible(visible: boolean): void {
        this.updateHeroAcatar(visible);
    }

    updateHeroAcatar(visible = true): void {
        for (const com of this.markers.values()) com.visible = false;
        this.heroes?.setVisible(false);
        const { ModelMainWorldCity } = DI.ModelMgr;
        if (ModelMainWorldCity.getIsGuideWorld()) return;
        this.showOrders(visible);
        if (ModelMainWorldCity.tlCmdForceBuffCity.some(({ cityId }) => cityId === this.id)) this.showWar(visible);
        if (ModelMainWorldCity.checkCityIsSelfForce(this.id)) this.showWaiting(visible);
    }

    private marker(kind: Marker): Com {
        let com = this.markers.get(kind);
        if (!com) {
            const [address, layer, size] = MARKERS[kind];
            com = FW.FairyMgr.createCom(address, 'pool')! as Com;
            com.setPivot(0.5, 0.5, true)
                .setPosition(this.anchor.x, this.anchor.y)
                .setScale(size / this.zoom);
            this.markers.set(kind, com.toParent(this.getComParent(this.parent, layer)));
            com.getTransition('t0')?.play(undefined, -1);
        }
        return com;
    }

    // ---- orders and marks

    private showOrders(visible: boolean): void {
        const orders = DI.CacheMgr.getCmdWorldCity(this.id)?.tlCmdWorldCityOrder ?? [];
        const now = TimeUtil.now();
        const order = activeOrder(orders, now);
        if (order) this.marker(order.type === GameOrder.SIEGE ? 'siege' : 'garrison').visible = visible;
        const mark = activeMark(orders, now);
        if (!mark) return;
        const isNew = !this.markers.has('sign');
        const sign = this.marker('sign') as Com<'ui://世界/组件_世界_城池标记'>;
        sign.visible = visible;
        sign.tm('文本_标记内容').text = mark.notice ?? '';
        sign.tm('文本_结束时间').text = TimeUtil.timeSec2HMSStr(Math.floor((mark.endTime - now) / 1000));
        sign.setSelectedPage('命令', order ? '有' : '无');
        sign.setSelectedPage('类型', mark.type === GameOrder.ATTACK_MARK ? '进攻' : '防守');
        if (!isNew) return;
        this.makeWay();
        if (DI.Ref.RefMgrofficer.getRef('id', DI.CacheMgr.getCmdRole()!.nobility)?.modifySign === 1) {
            onTap(sign.tm('btn'), this, this.editMark);
        }
    }

    protected override get words(): Com[] {
        return [this.markers.get('sign')].filter((sign) => sign !== undefined);
    }

    private editMark(): void {
        const mark = activeMark(DI.CacheMgr.getCmdWorldCity(this.id)?.tlCmdWorldCityOrder ?? [], TimeUtil.now());
        if (!mark) return;
        const { notice = '', type } = mark;
        void DI.CtrlMgr.getCtrlMainWorld((world) => world.publicSignCity.load({ cityId: this.id, notice, type }));
    }

    // ---- what waits in an own city

    private showWaiting(visible: boolean): void {
        const { cityType } = DI.Ref.RefMgrcity.getRef('id', this.id)!;
        const { occupyReward, rewardBox } = DI.Ref.RefMgrcityType.getRef('type', cityType)!;
        const city = DI.CacheMgr.getCmdWorldCity(this.id)!;
        const waiting = waitsInCity({
            cityType,
            hasReward: occupyReward.length > 0,
            state: DI.ModelMgr.ModelZombie.checkIsClearing(this.id) ? 1 : city.state,
            take: city.take ?? 0,
            yieldsDiamonds: DI.Ref.RefMgrgameConfig.getRef('key', 'diamondSalaryCityList').value.includes(this.id),
        });
        if (!waiting) return this.showHeroes(visible);
        const head = this.marker('head') as Com<'ui://世界/组件_世界_头部'>;
        head.visible = visible;
        head.setSelectedPage('类型', waiting);
        const canBeTaken = waiting === '宝箱' || this._diamond > 0;
        head.setSelectedPage('可领取', canBeTaken ? '是' : '否');
        if (waiting === '宝箱') head.tm('rewardBox').url = rewardBox || 'img_icon_lsbx_s-42.png';
        onTap(head.tm('btn_ok'), this, waiting === '宝箱' ? this.takeReward : this.takeDiamonds);
    }

    private takeReward(): void {
        DI.ModelMgr.ModelMainWorldCity.tryCityVisitation(this.id, true, 1);
    }

    private takeDiamonds(): void {
        if (this._diamond > 0) return void DI.ModelMgr.ModelMainWorldCity.requestCityTakeDiamond(this.id);
        const left = SECONDS_OF_HOUR - this.markers.get('head')!.tmone<Bar>('prg_bar').value;
        const text = FW.G_W('距离下次领取奖励时间：{0}分{1}秒');
        DI.showTip(StringUtil.format(text, Math.floor(left / 60), Math.floor(left % 60)));
    }

    private updateDiamond(): void {
        const head = this.markers.get('head') as Com<'ui://世界/组件_世界_头部'> | undefined;
        if (!head?.visible || head.getSelectedPage('类型') !== '钻石') return;
        const valueOf = (key: 'hourDiamond' | 'maxHour'): number => DI.Ref.RefMgrgameConfig.getRef('key', key).value;
        const waiting = DI.ModelMgr.ModelMainWorldCity.getWorldCityDiamond(this.id);
        const bar = head.tm('prg_bar');
        bar.max = SECONDS_OF_HOUR;
        const isFull = waiting === valueOf('hourDiamond') * valueOf('maxHour');
        bar.value = isFull ? SECONDS_OF_HOUR : TimeUtil.getSecOfHour(TimeUtil.now());
        if (waiting === this._diamond) return;
        this._diamond = waiting;
        head.tm('text_num_imgfont').text = String(waiting);
        head.setSelectedPage('可领取', waiting ? '是' : '否');
    }

    // ---- the player's heroes, where nothing else waits

    private showHeroes(visible: boolean): void {
        this.remove('head');
        const heroes = DI.ModelMgr.ModelMainWorldCity.getCityCmdHero(this.id);
        if (!heroes.length) return;
        this.heroes ??= new HeroFan(this.getComParent(this.parent, 'heroCom'), this.id, this, this.zoom);
        this.heroes.show(heroes);
        this.heroes.setVisible(visible);
    }

    /** A touch anywhere else puts the heroes together again. */
    touchStartLister(): void {
        this.heroes?.close();
    }

    private showWar(visible: boolean): void {
        const war = this.marker('war') as Com<'ui://世界/组件_世界_城池国战图标'>;
        war.visible = visible;
        onTap(war.tm('btn_gz'), this, () => {
            void DI.CtrlMgr.getCtrlMainWorld((world) => world.proxyGuozhan.load());
        });
    }

    // ---- for the tutorial

    guide_getHeadOperationCom(): Com | null {
        return this.markers.get('head') ?? null;
    }
    guide_headCom(): Com | null {
        return this.guide_getHeadOperationCom();
    }

    override mapScale(scale: number): void {
        super.mapScale(scale);
        for (const [kind, com] of this.markers) com.setScale(MARKERS[kind][2] / scale);
        this.heroes?.mapScale(scale);
    }

    private remove(kind: Marker): void {
        const com = this.markers.get(kind);
        if (!com) return;
        for (const name of ['btn', 'btn_ok', 'btn_gz']) com.tmone<Obj | undefined>(name)?.removeOn('touchBegin');
        FW.FairyMgr.deleteObject(com);
        this.markers.delete(kind);
    }

    override destroy(): void {
        for (const kind of this.markers.keys()) this.remove(kind);
        this.heroes?.destroy();
        super.destroy();
    }
}
