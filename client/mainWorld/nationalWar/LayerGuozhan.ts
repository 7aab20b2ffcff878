/*
 * Shows three forces with their target cities, on a small map and in one item per force, above a
 * countdown to the next step of the day. `init` draws what stays the same; `timeFunc` then runs
 * once a second and redraws the countdown and the targets. Targets are read by index through
 * `getCityId`, so until the model's list is filled an item shows the hour of publication and its
 * button is off. The marks on the map are made once, in the first run that finds a target.
 */
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { cityLook } from '#app/game/model/world/cityLook';
import { CityType, NOBODY } from '#app/game/model/world/cityRules';
import { attackerOf } from '#app/game/model/world/nationalWarRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { shownForce } from '../map/shownForce';
import { LayerMinMapBase } from '../minMap/LayerMinMapBase';

/**
 * The place in this list is the index into `tlCmdForceBuffCity`: index 0 is force 1. The number
 * itself ends the name of the force's item, as in `组件_阵营_item1`.
 */
const FORCES = [1, 2, 3] as const;
/** Cities by which players know their way on the map. */
const LANDMARKS: readonly number[] = [CityType.main, CityType.capital];

const isOwn = (force: number): boolean => force === DI.CacheMgr.getCmdRole()!.force;
const nameOf = (force: number): string => FW.G_W(isOwn(force) ? '我方' : DI.Ref.RefMgrforce.getRef('id', force)!.name);

/** The war between the forces: whose land is whose, the city that each force fights for tonight, and what helps them. */
export class LayerGuozhan extends LayerMinMapBase.of('ui://国战/组件_国战任务') {
    static override readonly __cname = 'LayerGuozhan';
    /**
     * Filled once by `markTargets`. As soon as it holds something, later ticks add no marks.
     */
    private readonly marks: Com[] = [];

    /** Whoever opens it in the evening reads tonight's cities at once. */
    override async initAsync(): Promise<void> {
        await DI.ModelMgr.ModelMainWorldCity.fetchWarCities();
    }

    override init(): void {
        const { com } = this;
        this.initMap(com.tm('map') as Com);
        for (const city of DI.Ref.RefMgrcity.getRefAll()) {
            if (LANDMARKS.includes(city.cityType)) this.updateCityLeidaIcon(city);
        }
        const config = DI.Ref.RefMgrplayingConfig;
        com.tm('text_desc').text = FW.G_W(config.getRef('key', 'desc').value);
        FORCES.forEach((force, i) => {
            const item = com.tm(`组件_阵营_item${force}`);
            item.tm('text_time_desc').text = FW.G_W(config.getRef('key', 'timedesc').value);
            item.tm('text_buff_desc').text = FW.G_W(config.getRef('key', 'buffdesc').value);
            const { name, icon } = DI.Ref.RefMgrforce.getRef('id', force)!;
            item.tm('icon_force').url = icon;
            item.tm('text_force').text = StringUtil.format(FW.G_W('{0}的目标'), FW.G_W(name));
            item.setSelectedPage('自己', isOwn(force) ? '是' : '否');
            // The handler keeps the index and not a city, so a tap looks up the target of that
            // moment, even one published after `init`.
            item.tm('btn_go').setClick(() => this.clickGo(i), this);
        });
        this.toolSet.addTimer(1000, this.timeFunc, this);
        this.timeFunc();
    }

    override updateCityLeidaIcon({ id, cityType }: RefRows['city']): void {
        const { leidaIcon2, leidaIcon2Size } = DI.Ref.RefMgrcityType.getRef('type', cityType)!;
        // An icon without a size counts as 0 by 0. Half of each side is passed on: 40 by 30 gives
        // 20 and 15.
        const [width = 0, height = 0] = leidaIcon2Size[0] ?? [];
        this.updateCityIcon(leidaIcon2[0]![shownForce(id) - 1]!, id, width / 2, height / 2);
    }

    /** The city that a force fights for, by the force's place; nothing before the cities are drawn. */
    getCityId(index: number): number | undefined {
        return DI.ModelMgr.ModelMainWorldCity.tlCmdForceBuffCity[index]?.cityId;
    }

    timeFunc(): void {
        const now = TimeUtil.now();
        const config = DI.Ref.RefMgrplayingConfig;
        const [start, end] = config.getRef('key', 'time').value as [number, number];
        const steps: [text: string, hour: number][] = [
            ['距离开战', start],
            ['距离加成生效', config.getRef('key', 'buffSendHour').value],
            ['加成剩余', config.getRef('key', 'buffRomoveHour').value],
            ['距离结束', end],
        ];
        // Takes the first step whose hour is still ahead today, so the steps must stand in rising
        // order of their hours. With hours 19, 20, 21 and 22, say, at 20:30 the third is next and
        // half an hour is left. A step whose hour is exactly now counts as past. After the last
        // one `next` is undefined: the text says that the war is over, and the time is blank.
        const next = steps.find(([, hour]) => TimeUtil.getDayHourTime(now, hour) > now);
        const left = next ? TimeUtil.getDayHourTime(now, next[1]) - now : 0;
        this.com.tm('text_state').text = FW.G_W(next?.[0] ?? '今日国战已结束');
        this.com.tm('text_time').text = next ? TimeUtil.timeMillisecond2HMSStr(left) : '';
        FORCES.forEach((_force, i) => this.showTarget(i));
        this.markTargets();
    }

    private showTarget(index: number): void {
        const item = this.com.tm(`组件_阵营_item${FORCES[index]!}`);
        const cityId = this.getCityId(index);
        item.tm('btn_go').enabled = !!cityId;
        if (!cityId) {
            const hour = DI.Ref.RefMgrplayingConfig.getRef('key', 'entryShowTime').value;
            item.tm('text_city').text = StringUtil.format(FW.G_W('{0}:00公布'), hour);
            return item.setSelectedPage('状态', '未公布');
        }
        item.tm('text_city').text = DI.Ref.RefMgrcity.getRef('id', cityId)!.name;
        const holder = shownForce(cityId);
        const isTaken = holder === FORCES[index];
        const { isOn } = DI.ModelMgr.ModelMainWorldCity.nationalWar;
        // A target that the force already holds reads as taken even while the war is on; `isOn`
        // decides only between the other two pages.
        item.setSelectedPage('状态', isTaken ? '已占领' : isOn ? '争夺中' : '未开战');
        const attacker = attackerOf(holder, FORCES[index]!);
        const sides = holder === NOBODY ? '{0}进攻' : '{0}进攻，{1}防守';
        // For a city that nobody holds the text has no place for a second name. `nameOf(holder)`
        // is worked out all the same, so the force table needs a row for `NOBODY` too.
        item.tm('text_force').text = StringUtil.format(FW.G_W(sides), nameOf(attacker), nameOf(holder));
        // Replaces the page that `init` chose by the item's force. From now on it says whether the
        // player's force takes part, be it as attacker or as holder.
        item.setSelectedPage('自己', [attacker, holder].some(isOwn) ? '是' : '否');
    }

    private markTargets(): void {
        // Only the first target is checked, and the other two are then taken for granted: the list
        // has to arrive whole.
        if (this.marks.length || !this.getCityId(0)) return;
        FORCES.forEach((force, i) => {
            const mark = FW.FairyMgr.createCom('ui://国战/组件_国战任务_标记')!;
            const cityId = this.getCityId(i)!;
            this.com.tm(`组件_阵营_item${force}`).tm('icon_city').url = cityLook(cityId);
            const { x, y } = this.pointOf(cityId);
            mark.tm('icon').url = DI.Ref.RefMgrforce.getRef('id', force)!.icon2;
            mark.touchable = false;
            // The pivot, the middle of the lower edge, also serves as the anchor, so the foot of
            // the mark stands on the city's point.
            mark.setPivot(0.5, 1, true).setPosition(x, y).toParent(this.map);
            this.marks.push(mark);
        });
    }

    clickGo(index: number): void {
        const cityId = this.getCityId(index);
        // The button is off while there is no target, but the method is public and so checks for
        // itself.
        if (!cityId) return DI.showTip(FW.G_W('目标城池尚未公布'));
        this.unload();
        DI.CtrlMgr.CtrlGoto.gotoCity(cityId);
    }
}

export const ProxyGuozhan = GameLayerProxy.of('ProxyGuozhan', LayerGuozhan);
