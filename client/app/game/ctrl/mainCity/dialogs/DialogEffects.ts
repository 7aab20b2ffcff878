import { FW } from '#framework/FW';
import type { UIBase } from '#framework/layer/UIBase';
import type { Com } from '#platform/ui/Com';
import { Clock } from '#framework/base/Clock';

/** What is asked for again within so many milliseconds shows already. */
const SOON = 350;

/** Effects that play once over a screen, and end with it. */
export class DialogEffects {
    private readonly playing = new Set<Com>();
    /** When each began last. */
    private readonly begun = new Map<string, number>();

    constructor(private readonly view: UIBase) {
        view.toolSet.addDefer(() => {
            for (const effect of this.playing) this.end(effect);
        });
    }

    /** Those of a held button rise one after another: none cuts the last one off, and few play at once. */
    async play(address: string, place: Com, scale = 1): Promise<void> {
        const now = Clock.now();
        if (now - (this.begun.get(address) ?? 0) < SOON) return;
        this.begun.set(address, now);
        const effect = await FW.FairyMgr.createComAsync(address, 'pool');
        if (!effect) return;
        if (!this.view.isValid) {
            FW.FairyMgr.deleteObject(effect);
            return;
        }
        this.playing.add(effect);
        effect.setScale(scale).toParent(place);
        effect.tmt('t0').play(() => this.end(effect));
    }

    private end(effect: Com): void {
        this.playing.delete(effect);
        FW.FairyMgr.deleteObject(effect);
    }
}
