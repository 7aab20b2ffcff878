import type { Com } from './Com';
import { hooks } from './hooks';

/** The pages of a component: each page gives its children other places, looks and texts. */
export class Controller {
    private index = 0;
    private built = 0;
    private follower: ((page: string) => void) | undefined;

    constructor(
        private readonly owner: Com,
        private readonly at: number,
        readonly name: string,
        readonly pages: readonly string[],
    ) {}

    get selectedIndex(): number {
        return this.index;
    }
    set selectedIndex(index: number) {
        if (index === this.index || !(index in this.pages)) return;
        const before = this.index;
        this.index = index;
        this.owner.answers?.pageChanged(this.at, before, index);
        this.follower?.(this.selectedPage);
    }

    get selectedPage(): string {
        return this.pages[this.index]!;
    }
    /** Pages may be named like numbers: a name is never taken for an index. An unknown one changes nothing. */
    set selectedPage(page: string) {
        const index = this.pages.indexOf(String(page));
        if (index >= 0) this.selectedIndex = index;
        else hooks.warn(`${this.owner.url}: controller "${this.name}" has no page "${page}"`);
    }

    /** Tells the page now and after each change; buttons that stand for a page follow it so. */
    follow(fn: (page: string) => void): void {
        const before = this.follower;
        this.follower = (page) => {
            before?.(page);
            fn(page);
        };
        fn(this.selectedPage);
    }

    hasPage(page: string): boolean {
        return this.pages.includes(String(page));
    }

    keepBuilt(): void {
        this.built = this.index;
    }
    restore(): void {
        this.selectedIndex = this.built;
    }
}
