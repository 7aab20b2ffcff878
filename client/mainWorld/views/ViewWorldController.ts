import { DI } from '#app/controller/DI';
import { FW } from '#framework/FW';
import { Com } from '#platform/ui/Com';
import type { Point } from '#platform/ui/Obj';
import { tween } from '#platform/ui/tween';
import type { Edges } from '#app/game/ecs/NodeMoveScale';
import type { ECSMainWorldBuildingSystem } from '../ecs/ECSMainWorldBuildingSystem';
import { cityActions } from './cityActions';
import { type CityController, ringButtons } from './ringRules';
import { ringCity } from './ringCity';
import { ViewWorldIObjtem } from './ViewWorldIObjtem';

/** Pixels on the screen from the city's middle to its buttons, and at most from one to the next. */
const RADIUS = 205;
const STEP = 106;
/** Half a button, with its name. */
const HALF = 60;

/** The ring of buttons around the city that was tapped. It keeps its size on the screen. */
export class ViewWorldController extends ViewWorldIObjtem {
    static override readonly __cname = 'ViewWorldController';

    system!: ECSMainWorldBuildingSystem;
    private readonly buttons = new Map<CityController, Com>();

    override load(parent: Com): void {
        this.com = new Com().setPosition(this.x, this.y).toParent(this.keepSize(parent));
        this.updateView();
        DI.CacheMgr.setEventUpdate('CmdWorldCity', this, this.updateView);
        this.followMapScale(this.zoomOf(parent));
        DI.CtrlMgr.CtrlAudio.playSound('dianji2');
    }

    /** The city may fall while the player is choosing. */
    private updateView(): void {
        const actions = ringButtons(ringCity(this.id));
        if (String(actions) === String([...this.buttons.keys()])) return;
        this.removeButtons();
        const places = this.placesFor(actions.length);
        actions.forEach((action, i) => this.addButton(action, places[i]!));
    }

    /** The first ones stand below the city, from left to right; many go all around it. At the end of the world they stand above it. */
    private placesFor(count: number): Point[] {
        const step = Math.min(STEP / RADIUS, (2 * Math.PI) / count);
        const below = Array.from({ length: count }, (_, i) => {
            const angle = (i - (count - 1) / 2) * step;
            return { x: Math.sin(angle) * RADIUS, y: Math.cos(angle) * RADIUS * 0.92 };
        });
        const above = below.map(({ x, y }) => ({ x, y: -y }));
        const missing = (places: Point[]): number => this.system.makeRoom(this.x, this.y, reachOf(places));
        const least = missing(below);
        return !least || missing(above) >= least ? below : above;
    }

    private addButton(action: CityController, { x, y }: Point): void {
        const { button: address, open } = cityActions[action];
        const button = FW.FairyMgr.createCom(address, 'pool')!;
        button.setPivot(0.5, 0.5, true).toParent(this.com!);
        // The map must not take the touch for its own, or the ring would be gone before the finger is.
        button.setOn('touchBegin', (touch) => touch.stop(), this);
        button.setClick(() => {
            const { id, system } = this;
            system.removeAllViewWorldController();
            open(id, system);
        }, this);
        button.setScale(0.3);
        tween(button, { x, y, scaleX: 1, scaleY: 1 }, 180, { ease: 'cubicOut', owner: this });
        this.buttons.set(action, button);
    }

    getButton(action: CityController): Com | undefined {
        return this.buttons.get(action);
    }

    override mapScale(scale: number): void {
        this.com!.setScale(1 / scale);
    }

    private removeButtons(): void {
        for (const button of this.buttons.values()) {
            button.removeOn('touchBegin');
            FW.FairyMgr.deleteObject(button);
        }
        this.buttons.clear();
    }

    override destroy(): void {
        this.removeButtons();
        super.destroy();
    }
}

/** How far the buttons go from the city's middle, in pixels of the screen. */
function reachOf(places: readonly Point[]): Edges {
    const [xs, ys] = [places.map(({ x }) => x), places.map(({ y }) => y)];
    return {
        left: HALF - Math.min(0, ...xs),
        right: HALF + Math.max(0, ...xs),
        top: HALF - Math.min(0, ...ys),
        bottom: HALF + Math.max(0, ...ys),
    };
}
