/*
 * Measures the script time of a frame while a map of many pictures is panned with one finger and
 * then zoomed with two. The map is built once on a stage that moves only when it is stepped, and
 * both measurements use it in turn. The touches carry over as well: the finger that pans is never
 * lifted, so that the second one turns the movement into a pinch.
 */
import { Texture } from 'pixi.js';
import type { Benchmark, Measured } from '#tools/Benchmark';
import { TestMap } from '#app/game/ecs/testing/TestMap';
import { UpdateBeat } from '#framework/base/UpdateBeat';
import { browserHost } from '#platform/stage/browserHost';
import { Stage } from '#platform/stage/Stage';
import { Com } from '#platform/ui/Com';
import { Frame } from '#platform/ui/Frame';
import { Picture } from '#platform/ui/Picture';

const PICTURES = 10_000;
const SIGNS = 200;

/** A phone full of map under real fingers: each sign keeps its size while the map is zoomed. */
async function openMap(): Promise<Stage> {
    const host = browserHost({ load: async () => undefined, held: () => undefined });
    // Frames run only when they are measured.
    const stage = await Stage.start({ ...host, nextFrame: () => {} });
    // The beat gets its time from the stage, so that what listens to it runs inside the measured
    // step.
    stage.onFrame((ms) => UpdateBeat.tick(ms));
    const map = new TestMap(SIGNS);
    await map.init(stage.root.addChild(new Com()).setSize(stage.width, stage.height));
    const frame = Frame.of(Texture.WHITE);
    const addPicture = (layer: Com, x: number, y: number): void => {
        layer.addChild(new Picture()).setSize(30, 30).setPosition(x, y).frame = frame;
    };
    // Only after init, since the map's component and its signs are taken for granted here.
    for (let i = 0; i < PICTURES; i++) addPicture(map.mapCom!, (i * 37) % 3500, (i * 91) % 2000);
    for (let i = 0; i < SIGNS; i++) addPicture(map.houses!.signOf(i).com!, 0, 0);
    return stage;
}

/** The median of the script times of many frames. Drawing without a graphics card takes far longer: it is waited for, not counted. */
function usualFrame(stage: Stage, change: (i: number) => void): number {
    const { gl } = stage.renderer as unknown as { gl: WebGL2RenderingContext };
    const took = Array.from({ length: 130 }, (_, i) => {
        const begin = performance.now();
        change(i);
        stage.step(16);
        const time = performance.now() - begin;
        gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
        return time;
    });
    // The first ten frames are cut off before sorting; afterwards it would be the ten fastest that
    // go. Index 60 is the median of the 120 left.
    return took.slice(10).toSorted((a, b) => a - b)[60]!;
}

export default {
    name: `A map of ${PICTURES} pictures and ${SIGNS} signs, script time`,
    async run(): Promise<Measured[]> {
        const stage = await openMap();
        const { touches } = stage;
        touches.begin(1, 700, 1000);
        const pan = usualFrame(stage, (i) => touches.move(1, 700 - 5 * i, 1000 - 2 * i));
        touches.begin(2, 300, 300);
        // Finger 1 rests where panning left it, at 55, 742. Finger 2 comes from 300, 300 to 171,
        // 429, so that their distance shrinks from about 505 to 334 pixels.
        const zoom = usualFrame(stage, (i) => touches.move(2, 300 - i, 300 + i));
        return [
            { figure: 'a frame of panning', value: pan, limit: 0.6, unit: 'ms' },
            { figure: 'a frame of zooming', value: zoom, limit: 0.6, unit: 'ms' },
        ];
    },
} satisfies Benchmark;
