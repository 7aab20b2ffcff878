import { tween } from '#platform/ui/tween';
import { UI } from '../UI';
import { UIProxy } from '../UIProxy';

/** What a test wants of a screen. */
export interface Look {
    name: string;
    full?: boolean;
    /** Doesn't want the dim background. */
    bright?: boolean;
    /** No other full screen hides it... */
    stays?: boolean;
    /** ...but one that hides everything. */
    hidesAll?: boolean;
    resident?: boolean;
    /** It fades out when it closes. */
    fades?: boolean;
    /** The step that fails. */
    fails?: 'initAsync' | 'init' | 'enterAsync' | 'exit';
}

/** A screen that notes its steps and looks as the test wants. */
export class Page extends UIProxy<Look> {
    static override readonly __cname: string = 'Page';
    static notes: string[] = [];

    override getUrl(): string {
        return 'ui://测试/页面';
    }
    getUIClass() {
        return LayerPage;
    }
    override getIsRedsident(): boolean {
        return !!this.initParams.resident;
    }
}

export class LayerPage extends UI<Look> {
    static override readonly __cname: string = 'LayerPage';

    /** Set before any step, or the steps' notes would be lost. */
    readonly steps: string[] = [];
    look!: Look;

    private note(step: string): void {
        this.steps.push(step);
        if (this.look.fails === step) throw new Error(`${step} fails`);
    }

    override async initAsync(look: Look): Promise<void> {
        this.look = look;
        this.note('initAsync');
    }
    override init({ name, full }: Look): void {
        Page.notes.push(`+${name}`);
        this.container.name = name;
        this.isFullFlag = !!full;
        this.note('init');
    }
    override async enterAsync(): Promise<void> {
        this.note('enterAsync');
    }
    override exit(): void {
        this.note('exit');
    }
    override async releaseAsync({ fades }: Look): Promise<void> {
        if (fades) await new Promise<void>((onEnd) => tween(this.com, { alpha: 0 }, 100, { owner: this, onEnd }));
    }
    override release(): void {
        Page.notes.push(`-${this.look.name}`);
    }
    override becomeTop(): void {
        Page.notes.push(`^${this.look.name}`);
    }

    override getHasBackground(): boolean {
        return !this.look.bright;
    }
    override isFullEffectShow(): boolean {
        return !this.look.stays;
    }
    override whenFullEffectEverything(): boolean {
        return !!this.look.hidesAll;
    }
}
