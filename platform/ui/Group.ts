import { Obj } from './Obj';

/** Moves, hides and fades its members, which stay children of the component. It draws nothing itself. */
export class Group extends Obj {
    readonly members: Obj[] = [];

    add(member: Obj): void {
        this.members.push(member);
        member.group = this;
    }

    get fullAlpha(): number {
        return this.alpha * (this.group?.fullAlpha ?? 1);
    }

    override setPosition(x: number, y: number): this {
        const dx = x - this._x;
        const dy = y - this._y;
        for (const member of this.members) member.setPosition(member.x + dx, member.y + dy);
        return super.setPosition(x, y);
    }

    /** Follows the layout, which moves the members by itself. */
    setPlace(x: number, y: number): void {
        super.setPosition(x, y);
    }

    override updateShown(): void {
        super.updateShown();
        for (const member of this.members) member.updateShown();
    }

    override updateAlpha(): void {
        super.updateAlpha();
        for (const member of this.members) member.updateAlpha();
    }

    override hit(): undefined {
        return undefined;
    }
}
