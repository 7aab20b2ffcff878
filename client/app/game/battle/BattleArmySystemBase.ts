import { ToolSet } from '#framework/base/ToolSet';
import { FairyMgr } from '#framework/fgui/FairyMgr';
import { frameBudget } from '#platform/stage/frameBudget';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { BattleFightType, BattleSoldierIndex } from '#app/game/model/battle/battleRules';
import type { BattleECSBase } from './BattleECSBase';
import { BattleECSSystemBase } from './BattleECSSystemBase';
import { BattleLayerOrder } from './BattleLayerOrder';
import type { BattleHeroBase } from './data/BattleHeroBase';
import { away, groupDistance, heroPoint } from './formation';
import { BattleArmyECSCom } from './units/BattleArmyECSCom';
import type { BattleFiguresECSCom } from './units/BattleFiguresECSCom';
import { BattleHeroECSCom } from './units/BattleHeroECSCom';
import { BattlePosECSCom } from './units/BattlePosECSCom';
import { BattleUnitECSEntity } from './units/BattleUnitECSEntity';
import { drawOrder } from './units/drawOrder';

const { front, back } = BattleSoldierIndex;
/** A death has been seen after so many milliseconds. */
const DEATH = 600;
const [CARD_WIDTH, CARD_HEIGHT] = [236, 76];
/** Where the card of each side lies: before its army, from the middle of the field. */
const CARDS = { [BattleFightType.atk]: { x: -355, y: -36 }, [BattleFightType.def]: { x: 130, y: -118 } };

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
    private signSize = 0;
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

    private placeCards(): void {
        const { signSize, rootCom } = this.battleECS;
        if (this.signSize === signSize) return;
        this.signSize = signSize;
        for (const [side, card] of this.cards) {
            const { x, y } = CARDS[side];
            // They grow away from the armies.
            const more = side === BattleFightType.atk ? signSize - 1 : 0;
            const place = {
                x: rootCom.width / 2 + x - CARD_WIDTH * more,
                y: rootCom.height / 2 + y - CARD_HEIGHT * more,
            };
            card.setScale(signSize).setPosition(place.x, place.y);
        }
    }

    isInitSceneFinish(): boolean {
        return !this.coming.length && this.initResFinish;
    }

    override update(): void {
        this.placeCards();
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
        const figures = new BattleArmyECSCom(group, unit.com, unit.ground);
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

    /** So far behind its hero's place. Once the armies have met, whoever comes later marches in to where they meet. */
    protected place(
        unit: BattleUnitECSEntity,
        figures: BattleFiguresECSCom,
        { fightType }: BattleHeroBase,
        distance: number,
    ): void {
        const way = away(fightType);
        const [far, near] = [this.battleECS.isNearBattle(), true].map((isNear) => {
            const { x, y } = heroPoint(fightType, isNear);
            return { x: x + way.x * distance, y: y + way.y * distance };
        });
        unit.init(fightType, figures, far!, near!);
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
