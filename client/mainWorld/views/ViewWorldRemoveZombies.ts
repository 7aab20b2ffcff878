/*
 * Marks a city whose zombies can be cleared, with a head to tap over it and, unless the zombies
 * besiege it from outside, a figure of one. look compares the models with what is there: it adds
 * missing parts, switches the figure between fighting and standing, or clears everything away. It
 * can run again and again, since it creates a part only when there is none. A tap opens the
 * visitation of the city unless heroes are already marching there or at work.
 */
import { DI } from '#app/controller/DI';
import { SoldierAni } from '#app/game/SoldierAni/SoldierAni';
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import { ViewWorldCitySign } from './ViewWorldCitySign';
import { onTap } from './ViewWorldIObjtem';

/** On the screen, whatever the map's zoom; the marker stands to the left of what else waits over the city. */
const [SIZE, LEFT] = [1.05, -100];
/**
 * Applied once to the figure. mapScale leaves the figure alone, so unlike the head it grows and
 * shrinks with the map.
 */
const FIGURE = 0.9;

/** Zombies in a city that the player's force has taken, or before one of its cities: his heroes clear them for a reward. */
export class ViewWorldRemoveZombies extends ViewWorldCitySign {
    static override readonly __cname = 'ViewWorldRemoveZombies';

    /**
     * Remembers the wish of the last setVisible, because the parts can be created after it.
     */
    private isShown = true;
    private zombie: SoldierAni | undefined;
    private head: Com<'ui://世界/组件_世界_头部'> | undefined;

    override load(parent: Com, cityCom: Com): void {
        this.stand(parent, cityCom, 'headCom');
    }

    protected override look(): void {
        const { ModelMainWorldCity, ModelZombie } = DI.ModelMgr;
        const isFight = ModelZombie.checkIsClearing(this.id);
        // A clearing under way is enough to keep the marker, even if the model reports no zombies
        // to clear.
        if (ModelMainWorldCity.getIsGuideWorld() || !(isFight || ModelZombie.checkHasZombies(this.id))) {
            return this.clear();
        }
        if (!this.head) this.addHeadCom();
        // Those before the city are drawn on their own.
        if (!ModelZombie.checkIsBesieged(this.id)) this.zombie ??= this.addZombie();
        // There may be no figure, either because the city is besieged or because addZombie found
        // no army.
        if (isFight) this.zombie?.playAttack(true);
        else this.zombie?.playIdle();
        // Parts added just now don't know yet that the item may be hidden.
        this.setVisible(this.isShown);
    }

    /**
     * Without an army for the city's first occupying NPC it gives undefined, and the next look
     * tries again.
     */
    private addZombie(): SoldierAni | undefined {
        const { cityType, occupyNpc } = DI.Ref.RefMgrcity.getRef('id', this.id)!;
        const army = DI.Ref.RefMgrarmy.getRef('id', occupyNpc[0]!);
        if (!army) return undefined;
        // An offset from the city's own position, the same for all cities of a type.
        const [x, y] = DI.Ref.RefMgrcityType.getRef('type', cityType)!.zombiePos;
        const zombie = SoldierAni.createHero(army.heroResId, true);
        // The figure must not catch touches meant for what lies beneath it.
        zombie.container.touchable = false;
        zombie.container.setScale(FIGURE).setPosition(this.x + x!, this.y + y!);
        this.parent.addChild(zombie.container);
        return zombie;
    }

    private addHeadCom(): void {
        const head = FW.FairyMgr.createCom('ui://世界/组件_世界_头部', 'pool')!;
        head.setPivot(0.5, 0.5, true).toParent(this.getComParent(this.parent, 'zombieBox', 1));
        head.setSelectedPage('类型', '清除丧尸');
        head.setSelectedPage('可领取', '否');
        onTap(head.tm('btn_ok'), this, this.onClickHead);
        this.head = head;
        // Gives the new head its size and position at once, without waiting for the next change of
        // zoom.
        this.mapScale(this.zoom);
    }

    private onClickHead(): void {
        const { ModelMarch, ModelZombie } = DI.ModelMgr;
        // Heroes on the way are checked before heroes at work, and either case ends in a tip
        // instead of the screen.
        if (ModelMarch.check2RemoveZombiesCmdMarch(this.id)) return DI.showTip(FW.G_W('正在前往中！'));
        if (ModelZombie.checkIsClearing(this.id)) return DI.showTip(FW.G_W('正在清除丧尸中！'));
        void DI.CtrlMgr.getCtrlMainWorld((world) => world.mainCityVisitation.load(this.id));
    }

    /** For whoever points at it. */
    guide_headCom(): Com | null {
        return this.head?.tm('btn_ok') ?? null;
    }

    override setVisible(visible: boolean): void {
        this.isShown = visible;
        if (this.head) this.head.visible = visible;
        if (this.zombie) this.zombie.container.visible = visible;
    }

    override mapScale(scale: number): void {
        super.mapScale(scale);
        // Offset and size are both divided: at scale 2 the head stands 50 map units to the left,
        // which is still 100 on the screen.
        this.head?.setScale(SIZE / scale).setPosition(this.anchor.x + LEFT / scale, this.anchor.y);
    }

    /**
     * Also runs when nothing has been created, as look calls it whenever there is nothing to show.
     */
    private clear(): void {
        this.head?.tm('btn_ok').removeOn('touchBegin');
        FW.FairyMgr.deleteObject(this.head);
        this.zombie?.destroy();
        // Forgetting both lets a later look create them anew.
        this.head = this.zombie = undefined;
    }

    override destroy(): void {
        this.clear();
        super.destroy();
    }
}
