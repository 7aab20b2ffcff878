import type { Com } from '#platform/ui/Com';
import { SoldierAni } from './SoldierAni';

/** Soldiers who stand on the places of a screen, one on each. Whoever shows them ends them. */
export class StandingSoldiers {
    private readonly there: { soldierType: number; ani: SoldierAni }[] = [];

    /** Those who stand there already stay as they are. */
    show(place: number, holder: Com, soldierType: number): void {
        const old = this.there[place];
        if (old?.soldierType === soldierType) return;
        old?.ani.destroy();
        const ani = SoldierAni.createOwn(soldierType);
        this.there[place] = { soldierType, ani };
        ani.container.toParent(holder);
        ani.playIdle();
    }

    playAttack(place: number): void {
        this.there[place]?.ani.playAttack(true);
    }

    destroy(): void {
        for (const { ani } of this.there) ani.destroy();
    }
}
