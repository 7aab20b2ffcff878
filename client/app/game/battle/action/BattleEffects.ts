import { FairyMgr } from '#framework/fgui/FairyMgr';
import { FguiUtil } from '#framework/fgui/FguiUtil';
import type { Com } from '#platform/ui/Com';
import type { Point } from '#platform/ui/Obj';
import type { Transition } from '#platform/ui/Transition';
import { Tween, tween } from '#platform/ui/tween';

/** How a picture is laid over what lies below it: light adds to it. */
export const GLOWS = 2;

export interface Effect {
    url: string;
    scale?: number;
    light?: number;
}

/** Everything that flashes, flies and rises over a battlefield for a moment. Components come from pools and go back. */
export class BattleEffects {
    private readonly shown = new Set<Com>();

    /** Shows one that ends by itself. */
    play(effect: Effect, parent: Com, at: Point): Com | undefined {
        const com = this.add(effect, parent, at);
        if (com) startEffect(com, 1, () => this.remove(com));
        return com;
    }

    /** Shows one that ends where it arrives. */
    fly(effect: Effect, parent: Com, from: Point, to: Point, flight: { ms: number; height: number }): void {
        const com = this.add(effect, parent, from);
        if (!com) return;
        startEffect(com, -1);
        const way = { share: 0 };
        const onUpdate = (): void => {
            const { x, y } = pointOn(from, to, way.share, flight.height);
            // It points where it goes.
            const next = pointOn(from, to, way.share + 0.02, flight.height);
            com.rotation = (Math.atan2(next.y - y, next.x - x) * 180) / Math.PI;
            com.setPosition(x, y);
        };
        onUpdate();
        tween(way, { share: 1 }, flight.ms, { ease: 'linear', owner: com, onUpdate, onEnd: () => this.remove(com) });
    }

    private add({ url, scale = 1, light }: Effect, parent: Com, { x, y }: Point): Com | undefined {
        const com = FairyMgr.instance.createCom(url, 'pool');
        if (!com) return undefined;
        if (light) com.blendMode = GLOWS;
        this.shown.add(com);
        // What is nearer to the viewer lies above.
        com.sortingOrder = Math.max(0, Math.round(y));
        return parent.addChild(com).setPosition(x, y).setScale(scale);
    }

    private remove(com: Com): void {
        Tween.stopAll(com);
        this.shown.delete(com);
        FairyMgr.instance.deleteObject(com);
    }

    clear(): void {
        for (const com of this.shown) this.remove(com);
    }
}

/** On an arc as high as given. */
const pointOn = (from: Point, to: Point, share: number, height: number): Point => ({
    x: from.x + (to.x - from.x) * share,
    y: from.y + (to.y - from.y) * share - 4 * height * share * (1 - share),
});

/** Sets an effect in motion: by its own motion, by that of its part, or by its clips. */
export function startEffect(com: Com, times: number, onEnd?: () => void): void {
    const motion: Transition | undefined =
        com.getTransition('t0') ?? com.tmone<Com | undefined>('com_t')?.getTransition('t0');
    if (motion) motion.play(onEnd, times);
    else FguiUtil.playComMovieAni(com, Math.max(0, times), undefined, onEnd);
}
