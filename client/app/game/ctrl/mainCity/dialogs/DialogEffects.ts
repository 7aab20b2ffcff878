import { FW } from '#framework/FW';
import type { UIBase } from '#framework/layer/UIBase';
import type { Com } from '#platform/ui/Com';

/** Effects that play once over a screen, one in each place, and end with it. */
export class DialogEffects {
    private readonly playing = new Map<Com, Com>();

    constructor(private readonly view: UIBase) {
        view.toolSet.addDefer(() => {
            for (const place of this.playing.keys()) this.end(place);
        });
    }

    /** Replaces what still plays there. */
    async play(address: string, place: Com, scale = 1): Promise<void> {
        const effect = await FW.FairyMgr.createComAsync(address, 'pool');
        if (!effect) return;
        if (!this.view.isValid) {
            FW.FairyMgr.deleteObject(effect);
            return;
        }
        this.end(place);
        this.playing.set(place, effect);
        effect.setScale(scale).toParent(place);
        effect.tmt('t0').play(() => this.end(place));
    }

    private end(place: Com): void {
        FW.FairyMgr.deleteObject(this.playing.get(place));
        this.playing.delete(place);
    }
}
