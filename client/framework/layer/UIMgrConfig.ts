import { Shape } from '#platform/ui/Shape';
import type { UI } from './UI';

/** How screens lie above each other, and the dim background that they share. `setConfig` puts another in its place. */
export class UIMgrConfig {
    static instance = new UIMgrConfig();

    static setConfig(config: UIMgrConfig): void {
        UIMgrConfig.instance = config;
    }

    private background: Shape | undefined;

    /** Below 0: the first lies lower. */
    sortUI({ proxy: a }: UI, { proxy: b }: UI): number {
        return (
            a.getSortOrder() - b.getSortOrder() ||
            a.getSortOrder2() - b.getSortOrder2() ||
            a.getSortOrder3() - b.getSortOrder3() ||
            -1
        );
    }

    getBackground(): Shape {
        if (!this.background || this.background.destroyed) this.background = new Shape().drawRect(0, 0, 0, 0.7);
        return this.background;
    }
}
