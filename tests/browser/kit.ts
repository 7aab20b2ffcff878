/*
 * Builds the page whose screenshots are compared with stored ones: a single screen of texts,
 * pictures, shapes and lists. The layouts are plain data that name each other by address, so the
 * package has to be registered before the screen is created from it. The atlas is handed over only
 * afterwards, and the ready mark on the body tells the test when that has happened.
 */
import { Texture } from 'pixi.js';
import fontUrl from '../../content/font/game.woff2?url';
import metrics from '../../content/font/metrics.json';
import { browserHost } from '#platform/stage/browserHost';
import { Stage } from '#platform/stage/Stage';
import '#platform/ui/build';
import type { Com } from '#platform/ui/Com';
import type { PackedCom, PackedKid } from '#platform/ui/packed';
import { loadFont } from '#platform/ui/text/glyphs';
import { setMetrics } from '#platform/ui/text/measure';
import { UIPackage } from '#platform/ui/UIPackage';

/** One screen with everything that the kit draws in a way of its own; its pictures are made here, so that no change of the game's art touches it. */
setMetrics(metrics);
await loadFont(fontUrl);
const stage = await Stage.start(browserHost({ load: async () => undefined, held: () => undefined }));

/** A frame with round corners, and a wheel in four colours. */
function drawAtlas(): Texture {
    // The left half holds the frame, whose line, 4 wide and centred on 2, reaches the edge
    // exactly. The wheel around 96, 32 with radius 28 fills 68 to 124 across and 4 to 60 down. The
    // rectangles in the package below repeat these numbers and must change with them.
    const canvas = document.createElement('canvas');
    [canvas.width, canvas.height] = [128, 64];
    const context = canvas.getContext('2d')!;
    context.fillStyle = '#3a6ea0';
    context.strokeStyle = '#ffe2a0';
    context.lineWidth = 4;
    context.beginPath();
    context.roundRect(2, 2, 60, 60, 14);
    context.fill();
    context.stroke();
    ['#c83c32', '#f5b64a', '#52a731', '#5fd3e8'].forEach((color, i) => {
        context.fillStyle = color;
        context.beginPath();
        context.moveTo(96, 32);
        context.arc(96, 32, 28, (i * Math.PI) / 2, ((i + 1) * Math.PI) / 2);
        context.fill();
    });
    return Texture.from(canvas);
}

/**
 * What is passed in more wins over the defaults, even where it is undefined: that is how one text
 * below gets rid of auto.
 */
const text = (y: number, more: Partial<PackedKid>): PackedKid =>
    ({ t: 'text', x: 40, y, w: 300, h: 40, size: 28, auto: 3, text: '长夜将尽 Night 128%', ...more }) as PackedKid;
const picture = (x: number, y: number, more: object = {}): PackedKid =>
    ({ t: 'image', x, y, w: 96, h: 96, src: 'ui://kit/wheel', ...more }) as PackedKid;
const frame = (x: number, y: number, w: number, h: number): PackedKid => ({
    t: 'image',
    x,
    y,
    w,
    h,
    src: 'ui://kit/frame',
});

/**
 * The shape named hole stands at place 10 among the kids, counted from 0, and that is the number
 * the cover gives as its hole. A kid added before them shifts the place.
 */
const screen: PackedCom = {
    as: 'com',
    w: 750,
    h: 1000,
    kids: [
        frame(20, 20, 710, 300),
        text(40, {}),
        text(90, { size: 44, color: 0xf5b64a, outline: true }),
        text(170, {
            rich: true,
            text: "[color=#ff8060]红[/color]与<a href='x'>首府</a>，<img src='ui://kit/wheel'/>",
        } as Partial<PackedKid>),
        text(220, { auto: undefined, w: 160, h: 40, text: '太长的文字会先变小再截断' }),
        picture(40, 350),
        picture(170, 350, { grayed: true }),
        picture(300, 350, { rotation: 30, pivot: [0.5, 0.5], alpha: 0.6 }),
        picture(430, 350, { color: 0x8080ff }),
        { t: 'shape', n: 'cover', x: 560, y: 350, w: 150, h: 96, fill: 0, fillAlpha: 0.7, hole: 10 },
        { t: 'shape', n: 'hole', x: 600, y: 370, w: 60, h: 40, line: 0xffffff, lineSize: 2 },
        { t: 'list', n: 'list', x: 40, y: 480, w: 400, h: 250, dir: 'column', gap: 10, item: 'ui://kit/row' },
        {
            t: 'list',
            n: 'goods',
            x: 480,
            y: 480,
            w: 230,
            h: 250,
            dir: 'wrap',
            gap: 10,
            columnGap: 10,
            item: 'ui://kit/goods',
        },
    ],
};
const row: PackedCom = {
    as: 'com',
    w: 400,
    h: 90,
    kids: [frame(0, 0, 400, 90), text(25, { x: 20 }), picture(320, 13, { w: 64, h: 64 })],
};
const goods: PackedCom = { as: 'com', w: 70, h: 70, kids: [frame(0, 0, 70, 70), picture(7, 7, { w: 56, h: 56 })] };

// The corners of the frame have a radius of 14 and fit into insets of 16. The wheel's 56 pixels
// sit at 4, 4 in a source of 64, as if an empty border had been trimmed. The layouts are
// registered under their variable names, which the addresses in the lists rely on.
UIPackage.add({
    id: 'kitkitki',
    name: 'kit',
    items: [
        { id: 'atlas', name: 'atlas', type: 'atlas', file: 'kit', scale: 1 },
        { id: 'frame', name: 'frame', type: 'image', atlas: 'atlas', rect: [0, 0, 64, 64], insets: [16, 16, 16, 16] },
        {
            id: 'wheel',
            name: 'wheel',
            type: 'image',
            atlas: 'atlas',
            rect: [68, 4, 56, 56],
            offset: [4, 4],
            sourceSize: [64, 64],
        },
        ...Object.entries({ screen, row, goods }).map(([name, com]) => ({ id: name, name, type: 'component', com })),
    ],
});
const shown = stage.root.addChild(UIPackage.create('ui://kit/screen') as Com).toCenter();
// Six rows of 90 with gaps of 10 are 590 high, more than the 250 of the list, so that there is
// something to scroll.
shown.tm('list').itemCount = 6;
// Three goods and two gaps fill the width of 230 exactly; the other two go to a second line.
shown.tm('goods').itemCount = 5;
// Half of the first row is cut off at the top, which shows that the list clips its rows.
shown.tm('list').scrollY = 45;
// Pictures that arrive late fill in.
setTimeout(() => {
    // The name is the one given as the atlas item's file. The mark follows at once, so the test
    // still waits a little for the next frame to be drawn.
    UIPackage.atlasLoaded('kit', drawAtlas());
    document.body.dataset.ready = 'yes';
}, 50);
