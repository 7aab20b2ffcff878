import { ToolSet } from '#framework/base/ToolSet';
import { FairyMgr } from '#framework/fgui/FairyMgr';
import { frameBudget } from '#platform/stage/frameBudget';
import { Stage } from '#platform/stage/Stage';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { BattleFightType, BattleSoldierIndex } from '#app/game/model/battle/battleRules';
import type { BattleECSBase } from './BattleECSBase';
import { BattleECSSystemBase } from './BattleECSSystemBase';
import { BattleLayerOrder } from './BattleLayerOrder';
import type { BattleHeroBase } from './data/BattleHeroBase';
import { groupDistance, standOf, type View } from './formation';
import { BattleArmyECSCom } from './units/BattleArmyECSCom';
import type { BattleFiguresECSCom } from './units/BattleFiguresECSCom';
import { BattleHeroECSCom } from './units/BattleHeroECSCom';
import { BattlePosECSCom } from './units/BattlePosECSCom';
import { BattleUnitECSEntity } from './units/BattleUnitECSEntity';
import { drawOrder } from './units/drawOrder';

const { front, back } = BattleSoldierIndex;
/** A death has been seen after so many milliseconds. */
const DEATH = 600;
/** Between a card and the edge of the screen, or in a wide window the middle of the field. */
const [FROM_EDGE, FROM_MIDDLE] = [10, 150];

/** The heroes who fight with their cards, and their soldiers: brings them onto the field, moves them, and lets them fall. */
export abstract class BattleArmySystemBase<
    Battle extends BattleECSBase = BattleECSBase,
> extends BattleECSSystemBase<Battle> {
    static override readonly __cname: string = 'BattleArmySystemBase';

    /** Each brings somebody onto the field who isn't there yet, or makes him ready. */
    private coming: (() => void)[] = [];
    private initResFinish = false;
    /** Holds the pictures of those who fight now: at the defence line others come for hours. */
    private fighters = new ToolSet();
    /** How the armies stand. */
    private view: View | undefined;
    /** By side; to be filled once the armies stand. */
    protected readonly cards = new Map<BattleFightType, Com<'ui://战斗/组件_战斗_玩家头像'>>();

    override async loadAsync(): Promise<void> {
        for (const side of [BattleFightType.atk, BattleFightType.def]) {
            const card = await this.createCom('ui://战斗/组件_战斗_玩家头像', BattleLayerOrder.heroInfo);
            if (!card) return;
            card.visible = false;
            this.cards.set(side, card);
        }
    }

    /** Brings the two who fight onto the field, as soon as their pictures are there. */
    startCreateEntity(): void {
        const { battleData } = this.battleECS;
        for (const card of this.cards.values()) card.visible = false;
        this.coming = battleData!.playingHeroes.flatMap((hero) => [
            () => this.addGroup(hero, front),
            () => this.addGroup(hero, back),
            () => this.addHero(hero),
        ]);
        void this.loadFighters(battleData!.getHeroAndSoldierRes());
    }

    private async loadFighters(packageNames: Iterable<string>): Promise<void> {
        this.initResFinish = false;
        const before = this.fighters;
        this.fighters = new ToolSet();
        await FairyMgr.instance.hold(this.fighters, ...packageNames);
        before.destroy();
        this.initResFinish = true;
    }

    override destroy(): void {
        super.destroy();
        this.fighters.destroy();
    }

    /** How far below the middle of the field the top of a side's card lies. */
    protected cardTop({ isSideways }: View, side: BattleFightType): number {
        if (side === BattleFightType.atk) return isSideways ? -160 : -40;
        return isSideways ? 20 : -84;
    }

    /** The phone was turned, or the armies are about to come: everybody has another place. */
    private turn(view: View): void {
        const { signSize, rootCom } = this.battleECS;
        const isTurned = this.view?.isSideways !== view.isSideways;
        this.view = view;
        if (isTurned) for (const unit of this.units) unit.turn(view);
        for (const [side, card] of this.cards) {
            const width = card.width * signSize;
            const toEdge = (Stage.current.width / 2 - FROM_EDGE) / view.zoom - width;
            const aside = view.isSideways ? FROM_MIDDLE : toEdge;
            const x = side === BattleFightType.atk ? -aside - width : aside;
            card.setScale(signSize).setPosition(rootCom.width / 2 + x, rootCom.height / 2 + this.cardTop(view, side));
        }
    }

    isInitSceneFinish(): boolean {
        return !this.coming.length && this.initResFinish;
    }

    override update(): void {
        const { view } = this.battleECS;
        if (this.view !== view) this.turn(view);
        if (!this.initResFinish) return;
        // A battle that begins must not hold up the screen.
        do this.coming.shift()?.();
        while (this.coming.length && frameBudget.hasTime());
    }

    private addGroup(hero: BattleHeroBase, index: BattleSoldierIndex): void {
        const [one, other] = [front, back].map((at) => this.battleECS.battleData!.getHeroBattleSoldier(hero, at));
        const group = index === front ? one : other;
        if (!group?.life) return;
        const unit = this.addUnit(group.key, drawOrder(hero, index));
        const figures = new BattleArmyECSCom(group, unit.com, unit.ground, this.battleECS.view);
        this.place(unit, figures, hero, groupDistance(index, [one?.resId ?? 0, other?.resId ?? 0]));
        this.coming.push(() => figures.rehearse());
    }

    private addHero(hero: BattleHeroBase): void {
        const unit = this.addUnit(hero.key, drawOrder(hero));
        this.place(unit, new BattleHeroECSCom(hero, unit.com, unit.ground), hero, 0);
        void this.addQuanAni(hero, unit);
    }

    private addUnit(key: string, order: number): BattleUnitECSEntity {
        const unit = new BattleUnitECSEntity(key);
        unit.com.sortingOrder = order;
        this.battleECS.getNode(BattleLayerOrder.army).addChild(unit.com);
        this.battleECS.getNode(BattleLayerOrder.shadow).addChild(unit.ground);
        this.ecs.entityMgr.add(unit);
        return unit;
    }

    /** So far behind its hero's place. */
    protected place(
        unit: BattleUnitECSEntity,
        figures: BattleFiguresECSCom,
        { fightType }: BattleHeroBase,
        distance: number,
    ): void {
        const haveMet = this.battleECS.isNearBattle();
        unit.init(fightType, figures, this.battleECS.view, (view) => standOf(view, fightType, distance, haveMet));
    }

    /** The ring under a hero: that of his suit, or else of his quality. */
    private async addQuanAni(hero: BattleHeroBase, unit: BattleUnitECSEntity): Promise<void> {
        const { down, up } = ringOf(hero);
        const urls = [down, up].filter((url) => url !== undefined);
        await this.battleECS.hold(urls.map((url) => FairyMgr.instance.parseUrl(url)[0]));
        if (!unit.isValid) return;
        unit.addEffect(down, unit.ground)?.transitions[0]?.play(undefined, -1);
        const light = unit.addEffect(up, unit.com);
        if (!light) return;
        // The figure may come later, and stands behind it all the same.
        light.sortingOrder = 1;
        light.transitions[0]?.play(undefined, -1);
    }

    get units(): BattleUnitECSEntity[] {
        return [...this.ecs.entityMgr.getEntityByCom(BattlePosECSCom, BattleUnitECSEntity)];
    }

    // ---- marches

    playArmyMoveToBasePos(): void {
        for (const { pos } of this.units) pos.playArmyMoveToBasePos();
    }

    playArmyMoveToNear(): void {
        for (const { pos } of this.units) pos.playMoveToNear();
    }

    clearArmy(): void {
        this.ecs.entityMgr.clear();
    }

    /** Lives have changed: figures fall, and whoever has lost all his soldiers falls himself. */
    updateArmySoldierCount(): void {
        const { battleECS } = this;
        for (const { figures } of this.units) {
            if (figures instanceof BattleArmyECSCom) figures.updateSoldierCountByLife();
        }
        for (const hero of battleECS.battleData!.playingHeroes) {
            const life = battleECS.battleData!.getHeroHP(hero.roleId, hero.heroResId);
            this.cards.get(hero.fightType)!.tm('组件_进度条').value = life;
            const unit = battleECS.unitOf(hero);
            if (!unit || hero.isPlayOver || life > 0) continue;
            hero.isPlayOver = true;
            (unit.figures as BattleHeroECSCom).playActionOver();
            battleECS.toolSet.addDelay(DEATH, () => {
                hero.isPlayOverFinish = true;
            });
        }
    }
}

function ringOf({ heroResId, equipSameType, equipSuitNum }: BattleHeroBase): { down?: string; up?: string } {
    const suit = DI.Ref.RefMgrequipSuitEffect.getRef('sameType', equipSameType);
    const level = equipSuitNum >= 5 ? 5 : 3;
    const glow = equipSuitNum >= 3 ? (suit?.battleEffect ?? suit?.marchEffect)?.[level] : undefined;
    if (glow) return glow;
    const quality = DI.Ref.RefMgrhero.getRef('resId', heroResId)?.quality;
    return { down: quality === undefined ? undefined : DI.Ref.RefMgrheroQuality.getRef('quality', quality)?.aniQuan };
}
