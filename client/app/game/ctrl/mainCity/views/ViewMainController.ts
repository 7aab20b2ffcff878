import { FW } from '#framework/FW';
import { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';
import { tween } from '#platform/ui/tween';
import { DI } from '#app/controller/DI';
import { ViewExtendObjItem } from '#app/game/ctrl/viewExtend/ViewExtendObjItem';
import type { ECSMainCityBuildingBaseSystem } from '../ecs/ECSMainCityBuildingBaseSystem';
import { actionsOf, buildingActions, type CityBuildingAction } from './buildingActions';

/** Pixels on the screen from the building's middle to its buttons, and from one to the next. */
const RADIUS = 210;
const STEP = 104;

/** The ring of buttons around a selected building. It keeps its size on the screen. */
export class ViewMainController extends ViewExtendObjItem {
    static override readonly __cname = 'ViewMainController';

    system!: ECSMainCityBuildingBaseSystem;
    private readonly buttons = new Map<CityBuildingAction, Com>();

    override load(parent: Com): void {
        this.com = new Com().setPosition(this.x, this.y).toParent(parent);
        const actions = actionsOf(this.id);
        for (const [i, action] of actions.entries()) this.addButton(action, i - (actions.length - 1) / 2);
        this.followMapScale(DI.CtrlMgr.CtrlMainCity.mainCityEcs.mainCityScrollSystem!.getScale());
    }

    /** They lie on an arc below the building, `place` steps to the right of its middle. */
    private addButton(action: CityBuildingAction, place: number): void {
        const { button: name, open } = buildingActions[action];
        const button = FW.FairyMgr.createCom(`ui://新建筑弹窗/按钮_建筑_${name}`, 'pool')!;
        const angle = (place * STEP) / RADIUS;
        button.setPivot(0.5, 0.5, true).toParent(this.com!);
        // The map must not take the touch for its own, or the ring would be gone before the finger is.
        button.setOn('touchBegin', (touch) => touch.stop(), this);
        button.setClick(() => {
            this.system.removeViewMainController();
            open(this.id);
        }, this);
        const [x, y] = [Math.sin(angle) * RADIUS, Math.cos(angle) * RADIUS * 0.95];
        button.setScale(0.3);
        tween(button, { x, y, scaleX: 1, scaleY: 1 }, 180, { ease: 'cubicOut', owner: this });
        this.buttons.set(action, button);
    }

    getButton(action: CityBuildingAction): Obj | undefined {
        return this.buttons.get(action);
    }

    override mapScale(scale: number): void {
        this.com!.setScale(1 / scale);
    }

    override destroy(): void {
        for (const button of this.buttons.values()) {
            button.removeOn('touchBegin');
            FW.FairyMgr.deleteObject(button);
        }
        super.destroy();
    }
}
