/*
 * Shows the buildings of one city, a row for each that its type allows, and lets the player start,
 * hasten or collect the work on them. `init` takes the list of buildings from the reference data,
 * and `askServer` fetches their state and fills the rows. The rows read the shared model each time
 * they are drawn and keep no state here, so a redraw is enough after a change. A timer does that
 * every second to let the remaining time run down.
 */
import { DI } from '#app/controller/DI';
import { byPower } from '#app/game/model/hero/heroRules';
import { workToNext } from '#app/game/model/world/cityBuildRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TimeUtil } from '#app/utils/TimeUtil';
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { CmdCityBuild } from '#protobuf/messages';

/** What a force builds in one of its cities, and how far it is. */
export class LayerMainCityBuild extends GameLayer.of('ui://世界弹窗/组件_城池建造')<{ cityId: number }> {
    static override readonly __cname = 'LayerMainCityBuild';
    private cityId = 0;
    private buildings: readonly number[] = [];

    override init({ cityId }: { cityId: number }): void {
        this.cityId = cityId;
        const { name, cityType } = DI.Ref.RefMgrcity.getRef('id', cityId)!;
        this.setTitle(name);
        this.com.tm('list').initVirtualList(this, this.renderListItem);
        this.toolSet.addTimer(1000, this.updateView, this);
        this.buildings = DI.Ref.RefMgrcityType.getRef('type', cityType)!.build;
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const isThere = await DI.ModelMgr.ModelMainCityBuild.requestCityBuildList(this.cityId, how);
        // The window may have been closed while the reply was on its way. The result tells only
        // whether the server answered.
        if (isThere && this.isValid) this.com.tm('list').update(this.buildings);
        return isThere;
    }

    private renderListItem(_: number, item: Com<'ui://世界弹窗/组件_城池建造_行'>, resId: number): void {
        const { RefMgrcityBuild, RefMgrcityBuildLevel } = DI.Ref;
        const { name, icon } = RefMgrcityBuild.getRef('resId', resId)!;
        const known = DI.ModelMgr.ModelMainWorldCity.getCityBuildInfo(this.cityId)?.tlCmdCityBuildLevel;
        // A building without an entry counts as level 0 with no progress.
        const { level, exp } = known?.find((one) => one.resId === resId) ?? { level: 0, exp: 0 };
        // Undefined means that no further level exists. The bar then shows 1 of 1, full;
        // otherwise, say, 50 of 200.
        const need = workToNext({ resId, level }, DI.Ref);
        item.setSelectedPage('满级', need === undefined ? '是' : '否');
        item.tm('icon').url = icon;
        item.tm('text_name').text = name;
        item.tm('text_level').setVar('level', level).flushVars();
        const effect = RefMgrcityBuildLevel.getRef(['resId', 'level'], resId, level)?.desc;
        const hasBegun = exp > 0 || !!this.workOn(resId);
        item.tm('text_desc').text = effect ?? (hasBegun ? FW.G_W('还没有完工') : FW.G_W('还没有动工'));
        const bar = item.tm('prg_bar');
        bar.max = need ?? 1;
        bar.value = need === undefined ? 1 : exp;
        // The list reuses its row components for other buildings, so the clicks are bound anew to
        // this `resId` at each drawing.
        item.tm('btn_build').setClick(() => this.build(resId), this);
        item.tm('btn_speed').setClick(() => this.speedUp(resId), this);
        item.tm('btn_take').setClick(() => this.take(resId), this);
        this.drawWork(item, resId);
    }

    private drawWork(item: Com<'ui://世界弹窗/组件_城池建造_行'>, resId: number): void {
        const work = this.workOn(resId);
        // In milliseconds. Work ending 90 seconds from now gives 90000 and shows 90 seconds; at 0
        // or less it can be collected. Without work the value is negative, but the idle page is
        // chosen before it is looked at.
        const left = (work?.endTime ?? 0) - TimeUtil.now();
        item.setSelectedPage('状态', !work ? '空闲' : left > 0 ? '建设中' : '可领取');
        if (left > 0) item.tm('text_time').text = TimeUtil.timeSec2HMSStr(left / 1000);
    }

    private workOn(resId: number): CmdCityBuild | undefined {
        const info = DI.ModelMgr.ModelMainWorldCity.getCityBuildInfo(this.cityId);
        return info?.tlCmdCityBuild.find((one) => one.resId === resId);
    }

    private speedUp(resId: number): void {
        const { cityBuildSpeed } = DI.CtrlMgr.CtrlCommon;
        // Needs work in progress on this building, as it is handed over unchecked. The other
        // window may change it, so the state is fetched again once that closes.
        cityBuildSpeed.load({ cityId: this.cityId, cmdCityBuild: this.workOn(resId)! });
        cityBuildSpeed.setCloseCallBack(() => void this.askAnew('quietly'), this);
    }

    private updateView(): void {
        if (this.isValid) this.com.tm('list').updateShowItem();
    }

    /** The strongest hero who is there and has nothing else to do. */
    private async build(resId: number): Promise<void> {
        const { ModelMainCityBuild, ModelMainWorldCity } = DI.ModelMgr;
        // A hero whose `produceType` is set is busy, and is left out.
        const free = ModelMainWorldCity.getCityCmdHero(this.cityId).filter(
            (hero) => !ModelMainWorldCity.getCmdHeroWorld(hero.resId)!.produceType,
        );
        const [hero] = free.toSorted(byPower);
        if (!hero) return DI.showTip(FW.G_W('请先派英雄前往该城池'));
        // The model has to hold the new work before the rows are drawn from it, hence the wait.
        await ModelMainCityBuild.requestCityBuildAction(this.cityId, resId, hero.resId);
        this.updateView();
    }

    private async take(resId: number): Promise<void> {
        await DI.ModelMgr.ModelMainCityBuild.requestCityBuildComplete(this.cityId, resId);
        this.updateView();
    }
}

export const MainCityBuild = GameLayerProxy.of('MainCityBuild', LayerMainCityBuild);
