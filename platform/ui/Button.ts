import type { Touch } from '../stage/Touches';
import { Com } from './Com';
import { hooks } from './hooks';
import type { PackedCom, UseKid } from './packed';

const PRESSED_SCALE = 0.95;

/** A component that gives way under the finger and sounds; it may stay selected, alone or as one of several. */
export class Button<Layout = any> extends Com<Layout> {
    static defaultSound = '';

    mode: 'tap' | 'check' | 'radio' = 'tap';
    sound = '';
    private isSelected = false;
    private selectedBy: string | undefined;
    private picks: UseKid['picks'];
    private isDown = false;

    setup(com: PackedCom): void {
        this.mode = com.mode ?? 'tap';
        this.sound = com.sound ?? '';
        this.selectedBy = com.selectedBy;
        this.opaque = true;
    }

    /** Once it stands in its parent's layout: a tap may select one of the parent's pages. */
    setup_afterAdd(data: object[], at: number): void {
        this.picks = (data[at] as UseKid).picks;
        if (!this.picks) return;
        const [controller, mine] = this.picks;
        this.parent?.getController(controller)?.follow((page) => {
            this.selected = page === mine;
        });
    }

    get selected(): boolean {
        return this.isSelected;
    }
    set selected(selected: boolean) {
        if (selected === this.isSelected) return;
        this.isSelected = selected;
        if (this.selectedBy) this.getController(this.selectedBy)!.selectedIndex = selected ? 1 : 0;
        if (selected && this.mode === 'radio') this.deselectOthers();
        this.emit('change', this);
    }

    private deselectOthers(): void {
        const { parent } = this;
        for (let i = 0; i < (parent?.numChildren ?? 0); i++) {
            const other = parent!.getChildAt(i);
            if (
                other instanceof Button &&
                other !== this &&
                other.mode === 'radio' &&
                other.picks?.[0] === this.picks?.[0]
            ) {
                other.selected = false;
            }
        }
    }

    /** It sounds whether or not it has a handler; without one the tap goes on. */
    override takeClick(touch: Touch): boolean {
        this.soundTap();
        if (this.mode === 'check') this.selected = !this.selected;
        else if (this.mode === 'radio') this.selected = true;
        if (this.picks) this.parent?.setSelectedPage(...this.picks);
        return super.takeClick(touch);
    }

    protected override soundTap(): void {
        if (this.sound !== 'none') hooks.playTap(this.sound);
    }

    override pressed(down: boolean): void {
        if (down === this.isDown) return;
        this.isDown = down;
        this.place();
    }

    /** Pressed, it is drawn smaller around its middle; where it stands and what it measures stays. */
    protected override place(): void {
        super.place();
        if (!this.isDown) return;
        this.node.pivot.set(this.width / 2, this.height / 2);
        this.node.scale.set(this.scaleX * PRESSED_SCALE, this.scaleY * PRESSED_SCALE);
    }
    protected override move(): void {
        if (!this.isDown) return super.move();
        const middle = this.toOuter({ x: this.width / 2, y: this.height / 2 });
        this.node.position.set(middle.x, middle.y);
    }

    override restore(): void {
        this.pressed(false);
        this.selected = false;
        super.restore();
    }
}
