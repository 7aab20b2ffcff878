import { DI } from '#app/controller/DI';
import { CityType } from '#app/game/model/world/cityRules';
import { daysToSecretPaths } from '#app/game/model/world/routeRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { tween } from '#platform/ui/tween';
import type { ECSMainWorldBuildingSystem } from '../ecs/ECSMainWorldBuildingSystem';
import { ViewWorldIObjtem } from './ViewWorldIObjtem';

const DAY = 86_400_000;
/** Milliseconds in which the buttons fly out, and of both steps in which the ring pops up. */
const [FLIGHT, POP] = [200, 50];

/** The cities at the other ends of the secret paths that begin in the one that was tapped. */
export class ViewWorldControllerSrcret extends ViewWorldIObjtem {
    static override readonly __cname = 'ViewWorldControllerSrcret';

    system!: ECSMainWorldBuildingSystem;
    /** When the paths open; '' once they are open. */
    private closedTip = '';
    private readonly buttons: Com[] = [];

    override load(parent: Com, cityCom: Com): void {
        const { x, y } = this.pointAt(cityCom, 'secretCom');
        DI.CtrlMgr.CtrlAudio.playSound('dianji2');
        const com = FW.FairyMgr.createCom('ui://世界弹窗/组件_世界_城池_密道', 'pool')!;
        this.com = com.setPosition(x, y).toParent(this.keepSize(parent));
        this.closedTip = openingText();
        com.tm('文本_开启时间').text = this.closedTip;
        const cities = DI.ModelMgr.ModelMainWorldCity.getTlSecretCityId(this.id);
        com.setSelectedPage('数量', String(cities.length));
        for (const [i, cityId] of cities.entries()) this.addButton(com, i + 1, cityId);
        this.pop(this.zoomOf(parent));
    }

    private addButton(com: Com<'ui://世界弹窗/组件_世界_城池_密道'>, place: number, cityId: number): void {
        const button = FW.FairyMgr.createCom('ui://世界弹窗/组件_按钮_密道城市', 'pool')!;
        const [from, to] = [com.tm('point_0'), com.tmone(`point_${place}`)];
        button.title = FW.G_W(DI.Ref.RefMgrcity.getRef('id', cityId)!.name);
        button.setPivot(0.5, 0.5, true).setPosition(from.x, from.y).setScale(0).toParent(com);
        button.setOn('touchBegin', (touch) => touch.stop(), this);
        button.setClick(() => this.onClickCity(cityId), this);
        tween(button, { x: to.x, y: to.y, scaleX: 1, scaleY: 1 }, FLIGHT, { ease: 'linear', owner: this });
        this.buttons.push(button);
    }

    private onClickCity(cityId: number): void {
        const { cityType } = DI.Ref.RefMgrcity.getRef('id', cityId)!;
        const isGate = cityType === CityType.gate;
        if (isGate && DI.ModelMgr.ModelCaptialWar.checkIsEnd()) return DI.showTip(FW.G_W('首府争夺战尚未开启'));
        if (this.closedTip && !isGate) return DI.showTip(this.closedTip);
        this.system.removeAllViewWorldController();
        const type = DI.ModelMgr.ModelMainWorldCity.checkCityIsSelfForce(cityId) ? 'goto' : 'occupy';
        void DI.CtrlMgr.getCtrlMainWorld((world) => world.mainWorldGotoCity.load({ cityId, type }));
    }

    /** It follows the map only once it has its full size. */
    private pop(zoom: number): void {
        const grow = (size: number, onEnd: () => void): void => {
            const to = { scaleX: size / zoom, scaleY: size / zoom };
            tween(this.com!, to, POP, { ease: 'cubicOut', owner: this, onEnd });
        };
        this.com!.setScale(0);
        grow(1 / 1.2, () => grow(1, () => this.followMapScale(zoom)));
    }

    override mapScale(scale: number): void {
        this.com!.setScale(1 / scale);
    }

    override destroy(): void {
        for (const button of this.buttons) {
            button.removeOn('touchBegin');
            FW.FairyMgr.deleteObject(button);
        }
        super.destroy();
    }
}

function openingText(): string {
    const days = daysToSecretPaths(DI.ModelMgr.ModelTime.openServerDay, DI.Ref);
    if (!days) return '';
    const opening = TimeUtil.getDayHourTime(TimeUtil.now(), 0) + days * DAY;
    return StringUtil.format(FW.G_W('{0} 0点开启密道'), TimeUtil.time2String5(opening));
}
