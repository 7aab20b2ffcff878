import { ScriptObject } from '#framework/base/ScriptObject';
import { ToolSet } from '#framework/base/ToolSet';
import { UpdateBeat } from '#framework/base/UpdateBeat';
import type { Sounds } from '#framework/FW';
import type { ECSSystem } from '#framework/ecs/ECSSystem';
import { ECSImpl } from '#framework/ecs/ECSImpl';
import { FairyMgr } from '#framework/fgui/FairyMgr';
import { groundsToGlass } from '#framework/layer/groundsToGlass';
import { clearPlace, edgesTaken, fitToClearPlace, layOut, sizeOfBattles } from '#framework/layer/stagePlaces';
import { Stage } from '#platform/stage/Stage';
import { Com } from '#platform/ui/Com';
import { tween } from '#platform/ui/tween';
import { DI } from '#app/controller/DI';
import type { BattleAttackTargetType, BattleSoldierIndex } from '#app/game/model/battle/battleRules';
import type { BattleArmySystemBase } from './BattleArmySystemBase';
import { BattleLayerOrder } from './BattleLayerOrder';
import type { BattleUISystemBase } from './BattleUISystemBase';
import type { BattleActionData } from './data/battleActions';
import type { BattleDataBase } from './data/BattleDataBase';
import type { BattleHeroBase } from './data/BattleHeroBase';
import type { BattleSoldierBase } from './data/BattleSoldierBase';
import type { BattleUnitECSEntity } from './units/BattleUnitECSEntity';
import { MAP_HEIGHT, MAP_WIDTH, viewOf, type View } from './formation';

const SHAKE_MS = 320;
/** What lies behind the enemy reaches so far to each side of the field's middle. */
const HORIZON = 950;

type SystemClass<T> = abstract new (...args: any[]) => T;

/** A battlefield: the field that a finger can move, the screen over it, and the world of systems that fills both. */
export abstract class BattleECSBase<Params = unknown> extends ScriptObject {
    static override readonly __cname: string = 'BattleECSBase';

    readonly ecs = ECSImpl.createECS();
    /** All that is under way on the field; it ends with the field. */
    readonly toolSet = new ToolSet();
    readonly stageCom = new Com();
    readonly rootCom = new Com().setSize(MAP_WIDTH, MAP_HEIGHT);
    readonly uiCom = new Com();
    initParams!: Params;
    /** Called when everybody stands on the field for the first time. */
    onReady: (() => void) | undefined;
    /** The armies have met: from then on everybody fights there. */
    isMoveFinish = false;
    /** How much larger than the field its signs are drawn, so that they can be read. */
    signSize = 1;
    /** Another one whenever the stage has changed. */
    view!: View;
    private readonly moveCom = new Com().setSize(MAP_WIDTH, MAP_HEIGHT);
    private readonly nodes = new Map<BattleLayerOrder, Com>();

    /** The fight as it stands. */
    abstract readonly battleData: BattleDataBase | undefined;
    /** Whoever watches will see for himself how it ends: until then nobody tells him. */
    get isUndecided(): boolean {
        return false;
    }
    /** What is being played. */
    abstract readonly playingAction: BattleActionData | undefined;
    abstract readonly army: BattleArmySystemBase;
    /** The screen over the field. */
    abstract readonly hud: BattleUISystemBase;
    protected abstract readonly steps: { update(): void };
    /** Loads what the field needs and adds its systems. */
    protected abstract initAsync(): Promise<void>;

    /** Builds the field on a component. False when it was closed meanwhile. */
    async initWrap(parent: Com, params: Params): Promise<boolean> {
        this.initParams = params;
        const { stageCom, moveCom, rootCom, uiCom } = this;
        // Tests, the console and the tutorial find their way by these.
        for (const [name, com] of Object.entries({ stageCom, moveCom, rootCom, uiCom })) com.name = name;
        parent.addChild(stageCom);
        stageCom.addChild(moveCom).addChild(rootCom);
        stageCom.addChild(uiCom);
        rootCom.layer = uiCom.layer = true;
        this.fit();
        await this.initAsync();
        if (this.isValid) this.start();
        return this.isValid;
    }

    /** The strips of the screen over the field do, while its buttons keep clear of notch and home bar. */
    groundsToGlass(): void {
        groundsToGlass(this.uiCom, edgesTaken(this.uiCom.scaleX));
    }

    start(): void {
        UpdateBeat.addListener(this.update, this);
    }
    stopUpdate(): void {
        UpdateBeat.removeListenerByCaller(this);
    }
    private update(ms: number): void {
        this.steps.update();
        this.ecs.update(ms);
    }

    /** The stage has another size. */
    fit(): void {
        const { width } = Stage.current;
        // The picture runs on to the glass, but armies stand between the bars.
        const { y: top, height } = clearPlace();
        const { stageCom, moveCom, rootCom, uiCom } = this;
        const size = sizeOfBattles();
        const isSideways = size > 1;
        this.view = viewOf(isSideways, height);
        const { zoom, lower } = this.view;
        this.signSize = size / zoom;
        stageCom.toFullCenter();
        moveCom
            .setScale(zoom)
            .setPosition((width - MAP_WIDTH * zoom) / 2, top + (height - MAP_HEIGHT * zoom) / 2 + lower);
        moveCom.zoom = size;
        // There the screen over it leaves the middle free, and stands at the sides.
        fitToClearPlace(uiCom, size);
        for (const parent of [rootCom, uiCom]) {
            for (let i = 0; i < parent.numChildren; i++) {
                const child = parent.getChildAt(i)!;
                layOut(child, isSideways);
                if (child.getUserData('isToFull')) child.toFullCenter();
                else if (child.getUserData('isToCenter')) child.toCenter();
            }
        }
        this.groundsToGlass();
        // A finger moves it along the horizon, not up and down.
        const aside = Math.max(0, HORIZON * zoom - width / 2);
        const { x, y } = moveCom;
        moveCom.draggable = true;
        moveCom.dragBounds = { x: x - aside, y, width: moveCom.width + 2 * aside, height: moveCom.height };
    }

    setVisible(visible: boolean): void {
        this.stageCom.visible = visible;
    }
    isVisible(): boolean {
        return this.stageCom.visible;
    }

    /** Nobody hears a battle that he doesn't see. */
    playSound(key: keyof Sounds): void {
        if (this.isVisible()) DI.CtrlMgr.CtrlAudio.playSound(key);
    }

    /** Takes the field away without a hitch, before `destroy`. What was heard there ends, too. */
    async takeDown(): Promise<void> {
        this.end();
        DI.CtrlMgr.CtrlAudio.stopAllEffect();
        this.setVisible(false);
        await this.ecs.systemMgr.clearInTurns();
    }

    override destroy(): void {
        this.end();
        this.ecs.clear();
        this.stageCom.destroy();
    }

    /** Nothing happens any more. */
    private end(): void {
        if (this.destroyed) return;
        super.destroy();
        this.stopUpdate();
        // Whatever waits on a delay of the field hears of its end while the systems are still there.
        this.toolSet.destroy();
    }

    // ---- for the systems

    get<T extends ECSSystem>(System: SystemClass<T>): T {
        return this.ecs.systemMgr.get(System)!;
    }

    isNearBattle(): boolean {
        return this.isMoveFinish;
    }

    /** Shows what hits have changed. */
    updateHP(): void {
        this.army.updateArmySoldierCount();
        this.hud.updateHP();
    }

    /** Loads packages, and keeps them at hand as long as the field stands. */
    hold(packageNames: Iterable<string>): Promise<void> {
        return FairyMgr.instance.hold(this.toolSet, ...packageNames);
    }

    /** A layer of the field, or of the screen over it. */
    getNode(layer: BattleLayerOrder): Com {
        let node = this.nodes.get(layer);
        if (!node) {
            node = new Com();
            node.sortingOrder = layer;
            // Much comes and goes here: drawn apart, it costs those who stay nothing.
            node.layer = layer === BattleLayerOrder.effect || layer === BattleLayerOrder.tip;
            this.nodes.set(layer, this.parentOf(layer).addChild(node));
        }
        return node;
    }

    parentOf(layer: BattleLayerOrder): Com {
        return layer < BattleLayerOrder.ui ? this.rootCom : this.uiCom;
    }

    /** The ground trembles. */
    shake(strength: number): void {
        const left = { strength };
        const onUpdate = (): void => {
            this.rootCom.setPosition((Math.random() - 0.5) * left.strength, (Math.random() - 0.5) * left.strength);
        };
        tween(left, { strength: 0 }, SHAKE_MS, { owner: this, onUpdate });
    }

    /** A hero or a group as it stands on the field. */
    unitOf(data: BattleHeroBase | BattleSoldierBase | undefined): BattleUnitECSEntity | undefined {
        return data && (this.ecs.entityMgr.get(data.key) as BattleUnitECSEntity | undefined);
    }

    getBattleHeroData(roleId: number, heroResId: number): BattleHeroBase | undefined {
        return this.battleData?.getBattleHero(roleId, heroResId);
    }

    /** The group that a report means; a hero in person has none. */
    getBattleSoldierData(
        targetType: BattleAttackTargetType | BattleSoldierIndex,
        roleId: number,
        heroResId: number,
    ): BattleSoldierBase | undefined {
        return this.battleData?.getBattleSoldier(roleId, heroResId, targetType);
    }
}
