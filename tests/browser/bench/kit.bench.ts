/*
 * Measures the script time that the UI kit needs in a browser for a window, a chat, a set of
 * panels and a large map, and gives each figure together with a limit. The preparation in start
 * has to finish first, because the scenes share the one stage, the WebGL context and the draw call
 * counter that it sets up. A scene then builds its components under the stage's root, changes them
 * through frame or frames, destroys them and returns its figures. Plain sprites drawn by the same
 * renderer give the times that some titles quote for comparison.
 */
import { Container, Sprite, type Texture } from 'pixi.js';
import fontUrl from '../../../content/font/game.woff2?url';
import metrics from '../../../content/font/metrics.json';
import type { Benchmark, Measured } from '#tools/Benchmark';
import { browserHost } from '#platform/stage/browserHost';
import { Stage } from '#platform/stage/Stage';
import '#platform/ui/build';
import { Com } from '#platform/ui/Com';
import type { Frame } from '#platform/ui/Frame';
import { List } from '#platform/ui/list/List';
import type { PackedCom } from '#platform/ui/packed';
import { Picture } from '#platform/ui/Picture';
import { loadFont } from '#platform/ui/text/glyphs';
import { setMetrics } from '#platform/ui/text/measure';
import { Text } from '#platform/ui/text/Text';
import { UIPackage } from '#platform/ui/UIPackage';
import { loadFor, readIndex } from '#tools/gallery/packages';

const WINDOW = 'ui://新手引导/组件_章节任务';
const WORDS = [
    '提升机枪到10级',
    '占领一座城池',
    '治疗女秘书三次',
    '将步兵兵营升到8级',
    '领取离线收益',
    '招募一名紫色英雄',
];

let stage: Stage;
let gl: WebGL2RenderingContext;
let calls = 0;

async function start(): Promise<void> {
    setMetrics(metrics);
    await loadFont(fontUrl);
    const index = await readIndex();
    await loadFor(WINDOW, index);
    const host = browserHost({ load: async () => undefined, held: () => undefined });
    // Frames run only when a scene asks for them.
    stage = await Stage.start({ ...host, nextFrame: () => {} });
    gl = (stage.renderer as unknown as { gl: WebGL2RenderingContext }).gl;
    // Both methods are replaced on the context itself, so that a draw counts wherever in the
    // renderer it starts. The bind keeps the context as receiver: a WebGL method called without it
    // throws.
    for (const name of ['drawElements', 'drawArrays'] as const) {
        const draw = gl[name].bind(gl) as (...args: unknown[]) => void;
        gl[name] = (...args: unknown[]) => {
            calls++;
            draw(...args);
        };
    }
    // The game has drawn pictures before: the renderer is warm.
    const picture = stage.root.addChild(new Picture()).setSize(9, 9);
    picture.frame = UIPackage.frame('ui://公用皮肤/inset');
    // This needs gl to be set already, as each frame ends by reading a pixel from it.
    frame();
    picture.destroy();
}

/** The script time of a frame. Drawing without a graphics card takes far longer: it is waited for, not counted. */
function frame(change: () => void = () => {}): number {
    const begin = performance.now();
    change();
    stage.step(16);
    const took = performance.now() - begin;
    // The time is taken before this line. Reading a pixel makes the script wait until the drawing
    // is done, so that work left over from this frame doesn't slow the next one down.
    gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
    return took;
}

/** The usual one and the slowest 5 % of many frames. */
function frames(change?: (i: number) => void): [usual: number, slow: number] {
    // Ten frames run uncounted. The number goes on from 10 afterwards, so that a change sees 0 to
    // 129 without a repeat.
    for (let i = 0; i < 10; i++) frame(() => change?.(i));
    const took = Array.from({ length: 120 }, (_, i) => frame(() => change?.(i + 10))).toSorted((a, b) => a - b);
    // Of 120 sorted times, index 60 is the median, and index 114 is the fastest of the last six,
    // which are 5 %.
    return [took[60]!, took[114]!];
}

const ms = (figure: string, value: number, limit: number): Measured => ({ figure, value, limit, unit: 'ms' });
const number = (figure: string, value: number, limit: number): Measured => ({ figure, value, limit, unit: '' });

function taskWindow(): Measured[] {
    const draw = (index: number, row: Com, word: string): void => {
        row.tm('text_desc').text = word;
        row.tm('text_pro')
            .setVar('cur', index % 10)
            .setVar('max', 10)
            .flushVars();
        // Rows 0, 1 and 2 get one, two and three inner items, then it starts again, so that a row
        // filled for another index may have to change their number.
        row.tm('list').itemCount = 1 + (index % 3);
    };
    let screen!: Com;
    // Creating the window, filling eight rows and drawing them for the first time all fall into
    // this single frame.
    const open = frame(() => {
        screen = stage.root.addChild(UIPackage.create(WINDOW) as Com);
        screen.tm('task_list').init(screen, draw);
        screen.tm('task_list').update(Array.from({ length: 8 }, (_, i) => WORDS[i % WORDS.length]));
    });
    // Set back after the opening, so that drawCalls holds the calls of the one frame that follows.
    calls = 0;
    // A picture that stays the same isn't drawn again.
    frame(() => (screen.y = 1));
    const drawCalls = calls;
    const list = screen.tm('task_list');
    list.initVirtualList(screen, draw);
    list.update(Array.from({ length: 1000 }, (_, i) => WORDS[i % WORDS.length]));
    // Over the 130 frames of one run the list is moved by 130 × 20 = 2600 pixels.
    const [usual, slow] = frames(() => (list.scrollY += 20));
    // The rows needed are the list's height divided by a row's, rounded up; what the list holds
    // beyond that is the surplus. With 10 children, a height of 1000 and rows of 165, 7 are needed
    // and 3 are surplus. The row measured must exist at the present scroll position: from a start
    // at 0, 2600 / 175 rounds up to row 15.
    const made = list.numChildren - Math.ceil(list.height / list.itemOf(Math.ceil(list.scrollY / 175))!.height);
    screen.destroy();
    return [
        ms('the task window opens, first letters included', open, 60),
        number('draw calls of a full screen with a list', drawCalls, 8),
        ms('1,000 rows scroll, usual frame', usual, 0.3),
        ms('1,000 rows scroll, slowest 5 %', slow, 2.5),
        number('rows made beyond those that are drawn', made, 2),
    ];
}

/** How far a row in view jumps while a chat is scrolled up from its end, and rows get their real heights. */
function chat(): Measured[] {
    const row: PackedCom = {
        as: 'com',
        w: 700,
        h: 60,
        kids: [{ t: 'text', n: 'msg', x: 0, y: 0, w: 700, h: 31, text: '', size: 24, wrap: true, auto: 2 }],
        moves: [['h0', -1, 0, 0, 0, 1]],
    };
    UIPackage.add({
        id: 'benchmar',
        name: 'bench',
        items: [{ id: 'xchat', name: 'chat', type: 'component', com: row }],
    });
    const list = stage.root.addChild(
        new List().setup({ t: 'list', x: 0, y: 0, w: 700, h: 1200, dir: 'column', gap: 10, item: 'ui://bench/chat' }),
    );
    list.setSize(700, 1200);
    list.initVirtualList(list, (index: number, com: Com) => {
        // Messages are one to four times as long, depending on the index, so that wrapped rows
        // come out at different heights.
        com.tm('msg').text = WORDS.join('，').repeat(1 + (index % 4));
    });
    const entries = Array.from({ length: 1000 }, (_, i) => i);
    list.update(entries);
    list.scrollBottom();
    let jump = 0;
    // The times are thrown away here; frames only serves to repeat the step 130 times.
    frames(() => {
        const inView = entries.filter((index) => list.itemOf(index));
        // The row in the middle is watched, because one at the edge could leave the view with the
        // next step.
        const watched = inView[inView.length >> 1]!;
        const before = list.itemOf(watched)!.y - list.scrollY;
        list.scrollY -= 20;
        // Scrolling up by 20 should move the row down by exactly 20. A row at 5000 with the list
        // at 4600 stands at 400; at 4580 it stands at 420, and 420 - 400 - 20 is no jump. If rows
        // above grow by 12, row and scroll position must both move by 12 to keep it so.
        jump = Math.max(jump, Math.abs(list.itemOf(watched)!.y - list.scrollY - before - 20));
    });
    list.destroy();
    return [{ figure: 'chat scrolled up from its end: a row in view jumps by', value: jump, limit: 0.01, unit: 'px' }];
}

function panels(): Measured[] {
    const layer = stage.root.addChild(new Com());
    const texts: Text[] = [];
    for (let i = 0; i < 150; i++) {
        // Five columns: panel 7 goes to column 2 of row 1, at 300, 44.
        const [x, y] = [(i % 5) * 150, Math.floor(i / 5) * 44];
        const panel = layer.addChild(new Picture()).setSize(146, 40).setPosition(x, y);
        panel.frame = UIPackage.frame('ui://公用皮肤/inset');
        const text = new Text().setup({ x: 0, y: 0, w: 140, h: 26, size: 20, text: WORDS[i % WORDS.length], auto: 1 });
        texts.push(layer.addChild(text).setPosition(x + 4, y + 6));
    }
    const [still] = frames();
    const [changing] = frames((i) => {
        // The highest index is 19 × 7 = 133, within the 150 texts. The frame's number in the text
        // makes each string a new one, so that setting it is a real change.
        for (let k = 0; k < 20; k++) texts[k * 7]!.text = `${WORDS[k % WORDS.length]} ${i}`;
    });
    layer.destroy();
    // 150 panels and 150 texts make 300 pictures.
    const raw = rawFrame(300, UIPackage.frame('ui://公用皮肤/inset')!.texture!);
    return [
        ms(`150 texts and panels, nothing changes (300 plain sprites: ${raw.toFixed(2)})`, still, 0.5),
        ms('150 texts and panels, 20 texts change', changing, 2),
    ];
}

/** The renderer alone, with the same number of pictures. */
function rawFrame(count: number, texture: Texture, move = false): number {
    // A render group is moved as a whole by one transform, so that shifting the root doesn't mean
    // updating each sprite.
    const root = new Container({ isRenderGroup: true });
    for (let i = 0; i < count; i++) {
        root.addChild(new Sprite({ texture, x: (i * 37) % 3500, y: (i * 91) % 2000, width: 30, height: 30 }));
    }
    const took = Array.from({ length: 60 }, (_, i) => {
        const begin = performance.now();
        if (move) root.x = -i;
        stage.renderer!.render(root);
        const time = performance.now() - begin;
        gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
        return time;
    }).toSorted((a, b) => a - b);
    root.destroy({ children: true });
    return took[30]!;
}

function map(): Measured[] {
    const frameOf = (name: string): Frame => UIPackage.frame(`ui://公用皮肤/${name}`)!;
    const scene = stage.root.addChild(new Com());
    scene.layer = true;
    for (let i = 0; i < 5000; i++) {
        const picture = scene.addChild(new Picture()).setSize(40, 40);
        // Multiplying and taking the rest spreads the pictures the same way in each run: number
        // 100 lies at 200, 1100.
        picture.setPosition((i * 37) % 3500, (i * 91) % 2000).frame = frameOf('pill');
    }
    const marks = scene.addChild(new Com());
    marks.layer = true;
    for (let i = 0; i < 200; i++) {
        const text = new Text().setup({ x: 0, y: 0, w: 100, h: 26, size: 20, text: WORDS[i % WORDS.length], auto: 1 });
        marks.addChild(text).setPosition((i * 173) % 3500, (i * 311) % 2000);
    }
    // Panning ends at -387, -129. Zooming goes on from there and grows to 1 + 129 / 300 = 1.43.
    const [pan] = frames((i) => scene.setPosition(-i * 3, -i));
    const [zoom] = frames((i) => scene.setScale(1 + i / 300));
    scene.destroy();
    const raw = rawFrame(5000, frameOf('pill').texture!, true);
    return [
        ms(`a map of 5000 pictures and 200 marks pans (5000 plain sprites: ${raw.toFixed(2)})`, pan, 0.6),
        ms('the same map zooms', zoom, 0.6),
    ];
}

export default {
    name: 'UI kit in a browser, script time',
    async run(): Promise<Measured[]> {
        await start();
        // The task window comes first, as its opening is meant to include drawing letters for the
        // first time, and the later scenes show the same words.
        return [...taskWindow(), ...chat(), ...panels(), ...map()];
    },
} satisfies Benchmark;
