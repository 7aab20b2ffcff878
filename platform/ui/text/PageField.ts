import { Stage } from '../../stage/Stage';
import { FONT } from './glyphs';
import type { Input } from './Input';
import { LINE } from './measure';

/** The page's own input element, laid over an input of the stage: it brings keyboards and Chinese input methods along. */
export class PageField {
    private readonly element: HTMLInputElement | HTMLTextAreaElement;
    private readonly leave = (): void => this.input.blur();

    constructor(
        private readonly input: Input,
        private readonly canvas: HTMLCanvasElement,
        manyLines: boolean,
    ) {
        const element = (this.element = document.createElement(manyLines ? 'textarea' : 'input'));
        if (input.password && element instanceof HTMLInputElement) element.type = 'password';
        if (Number.isFinite(input.maxLength)) element.maxLength = input.maxLength;
        if (input.digits) element.inputMode = 'numeric';
        element.value = input.text;
        element.autocomplete = input.password ? 'current-password' : 'off';
        element.spellcheck = false;
        element.enterKeyHint = manyLines ? 'enter' : 'done';
        Object.assign(element.style, {
            position: 'fixed',
            left: '0',
            top: '0',
            transformOrigin: '0 0',
            margin: '0',
            padding: '0',
            border: '0',
            outline: '0',
            resize: 'none',
            background: 'none',
            userSelect: 'text',
            webkitUserSelect: 'text',
            font: `${input.fontSize}px/${LINE} ${FONT}`,
            color: `#${Number(input.color).toString(16).padStart(6, '0')}`,
            textAlign: input.align,
        });
        this.place();

        element.addEventListener('input', () => (input.text = element.value));
        element.addEventListener('blur', this.leave);
        element.addEventListener('keydown', (event) => this.key(event as KeyboardEvent));
        element.addEventListener('keyup', (event) => event.stopPropagation());
        // Phones leave the field focused when the finger goes elsewhere.
        canvas.addEventListener('pointerdown', this.leave);
        document.body.append(element);
        element.focus();
        element.setSelectionRange(element.value.length, element.value.length);
    }

    /** The game's own keys rest while the player types. */
    private key(event: KeyboardEvent): void {
        event.stopPropagation();
        // In Safari the key that ends a composition comes after it, and has this code.
        const isComposing = event.isComposing || event.keyCode === 229;
        const isEnter = event.key === 'Enter' && !isComposing && this.element instanceof HTMLInputElement;
        if (!isEnter && event.key !== 'Tab') return;
        // The page has nothing else to go to.
        event.preventDefault();
        this.leave();
        this.input.emit('next', this.input);
    }

    setText(text: string): void {
        if (this.element.value !== text) this.element.value = text;
    }

    /** Scaled as a whole: phones zoom the page into fields with small letters. */
    place(): void {
        const { input } = this;
        const { left, top } = this.canvas.getBoundingClientRect();
        const { pageScale } = Stage.current;
        const from = input.localToGlobal();
        const to = input.localToGlobal(input.width, 0);
        const scale = ((to.x - from.x) / input.width) * pageScale;
        const transform = `translate(${left + from.x * pageScale}px, ${top + from.y * pageScale}px) scale(${scale})`;
        const { style } = this.element;
        if (style.transform === transform) return;
        style.transform = transform;
        style.width = `${input.width}px`;
        style.height = `${input.height}px`;
    }

    remove(): void {
        this.canvas.removeEventListener('pointerdown', this.leave);
        this.element.removeEventListener('blur', this.leave);
        this.element.remove();
    }
}
