import { TacticsItem } from './TacticsItem';

/** The same in the size of lists. It looks open as soon as the player has the rank. */
export class TacticsItemSmall extends TacticsItem {
    static override readonly __cname = 'TacticsItemSmall';
    protected override readonly pages = { open: '已开放', closed: '未开放' };

    protected override get isOpen(): boolean {
        return this.hasRank;
    }

    /** Marks a hero with his tactic; one without any has no mark. */
    showTactic(heroId: number): void {
        this.updateByRefId(heroId);
        this.visible = !!this.icon;
    }
}
