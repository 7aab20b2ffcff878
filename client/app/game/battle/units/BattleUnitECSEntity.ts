import { ECSEntity } from '#framework/ecs/ECSEntity';
import { FairyMgr } from '#framework/fgui/FairyMgr';
import { Com } from '#platform/ui/Com';
import type { Point } from '#platform/ui/Obj';
import type { BattleFightType } from '#app/game/model/battle/battleRules';
import type { Stand, View } from '../formation';
import type { BattleFiguresECSCom } from './BattleFiguresECSCom';
import { BattlePosECSCom } from './BattlePosECSCom';

/** A hero or a group of soldiers on the field. */
export class BattleUnitECSEntity extends ECSEntity {
    static override readonly __cname: string = 'BattleUnitECSEntity';

    /** The figures, and what lies on the ground below them. */
    readonly com = new Com();
    readonly ground = new Com();
    side!: BattleFightType;
    figures!: BattleFiguresECSCom;
    pos!: BattlePosECSCom;
    private standIn!: (view: View) => Stand;
    private readonly tmEffectCom = new Set<Com>();

    /** Brings it to life: who it is, and where he stands as the field is seen. */
    init(side: BattleFightType, figures: BattleFiguresECSCom, view: View, standIn: (view: View) => Stand): void {
        this.side = side;
        this.figures = figures;
        this.standIn = standIn;
        this.pos = new BattlePosECSCom(standIn(view), [this.com, this.ground], (name) =>
            figures.playActionByName(name),
        );
        this.addCom(figures);
        this.addCom(this.pos);
    }

    /** The field is seen from another side. */
    turn(view: View): void {
        this.pos.turn(this.standIn(view));
        this.figures.turn(view);
    }

    /** Shows something around it for as long as it is there. */
    addEffect(url: string | undefined, on: Com, at: Point = { x: 0, y: 0 }): Com | undefined {
        const effect = url ? FairyMgr.instance.createCom(url, 'pool') : undefined;
        if (!effect) return undefined;
        this.tmEffectCom.add(effect);
        return on.addChildAt(effect).setPosition(at.x, at.y);
    }

    removeEffect(effect: Com): void {
        this.tmEffectCom.delete(effect);
        FairyMgr.instance.deleteObject(effect);
    }

    override destroy(): void {
        if (this.destroyed) return;
        super.destroy();
        for (const effect of this.tmEffectCom) FairyMgr.instance.deleteObject(effect);
        this.com.destroy();
        this.ground.destroy();
    }
}
