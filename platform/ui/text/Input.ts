import { Stage } from '../../stage/Stage';
import type { Touch } from '../../stage/Touches';
import { type Moving, startMoving } from '../moving';
import type { Obj } from '../Obj';
import type { InputKid } from '../packed';
import { type Markup, PLAIN } from './markup';
import { LINE } from './measure';
import { PageField } from './PageField';
import { Text } from './Text';

const PROMPT_COLOR = 0x8d949c;

/** A text that the player types. Where there is no page, code sets `text` and calls `blur`. */
export class Input extends Text implements Moving {
    /** The one that the player types in. */
    static editing: Input | undefined;

    override auto = 0;
    maxLength = Infinity;
    /** Phones bring their keyboard for numbers. */
    digits = false;
    private hint = '';
    private isPassword = false;
    private isEditing = false;
    private field: PageField | undefined;

    override setup(kid: InputKid): this {
        this.hint = kid.prompt ?? '';
        this.isPassword = kid.password ?? false;
        this.maxLength = kid.max ?? Infinity;
        this.digits = kid.digits ?? false;
        return super.setup({ ...kid, auto: undefined, wrap: kid.h >= 2 * kid.size * LINE || undefined });
    }

    override get text(): string {
        return super.text;
    }
    override set text(text: string) {
        super.text = text;
        this.field?.setText(super.text);
    }

    /** Stands there while the text is empty. */
    get prompt(): string {
        return this.hint;
    }
    set prompt(prompt: string) {
        this.hint = prompt;
        this.readAgain();
    }

    get password(): boolean {
        return this.isPassword;
    }
    set password(password: boolean) {
        this.isPassword = password;
        this.readAgain();
    }

    protected override read(text: string): Markup {
        if (!text) return { text: this.hint, runs: [{ start: 0, color: PROMPT_COLOR }] };
        // What is being typed stands in the page's field.
        const shown = this.isEditing ? '' : this.isPassword ? '•'.repeat(text.length) : text;
        return { text: shown, runs: PLAIN };
    }

    override get top(): number {
        return this.wrap ? 0 : (this._height - this.paragraph.size * LINE) / 2;
    }

    // ---- editing

    /** Must be called from a touch, or phones show no keyboard. */
    focus(): void {
        if (this.isEditing) return;
        this.isEditing = true;
        Input.editing = this;
        this.readAgain();
        const canvas = Stage.current.renderer?.canvas;
        if (!canvas) return;
        this.field = new PageField(this, canvas, this.wrap);
        startMoving(this);
    }

    /** Ends editing; "editEnd" is reported. */
    blur(): void {
        if (!this.isEditing) return;
        this.isEditing = false;
        if (Input.editing === this) Input.editing = undefined;
        this.closeField();
        this.readAgain();
        this.emit('editEnd', this);
    }

    private closeField(): void {
        const { field } = this;
        this.field = undefined;
        field?.remove();
    }

    /** The field follows the text, and goes when the text can't be seen any more. */
    advance(): boolean {
        if (!this.field) return false;
        let top: Obj = this;
        while (top.parent && top.shown) top = top.parent;
        if (top === Stage.current.root) this.field.place();
        else this.blur();
        return !!this.field;
    }

    protected override takesTouches(): boolean {
        return true;
    }
    override takeClick(touch: Touch): boolean {
        super.takeClick(touch);
        this.focus();
        return true;
    }

    override dispose(): void {
        if (Input.editing === this) Input.editing = undefined;
        this.closeField();
    }
}
