import { lit } from '#content/art/color';
import { goods } from '#content/art/goods';
import { resized } from '#content/art/resized';
import { blur, down, ellipse, path, rect } from '#content/art/svg';
import type { Drawing, Pictures } from '#tools/ui/drawing';

const thing = (icon: string, color: string) => (): Drawing => resized(goods({ kind: 'thing', icon, color }), 72);

const [PAPER, WAX, EDGE] = ['#c9a878', '#b8382e', '#0b0d10'];
const shadow = blur(3, ellipse(48, 82, 36, 5, { fill: '#05070a', opacity: 0.7 }));

/** Kraft paper with a red seal: nobody has opened it yet. */
const sealed = (): Drawing => ({
    width: 96,
    height: 88,
    body: [
        shadow,
        rect(8, 22, 80, 56, { fill: down(lit(PAPER, 0.2), lit(PAPER, -0.25)), stroke: EDGE, width: 2.5, round: 3 }),
        path('M9 76L40 48M87 76L56 48', { stroke: lit(PAPER, -0.45), width: 2 }),
        path('M9 24H87L52 56Q48 59 44 56z', {
            fill: down(lit(PAPER, 0.42), lit(PAPER, 0.05)),
            stroke: lit(PAPER, -0.5),
            width: 2,
        }),
        ellipse(48, 55, 12, 11.5, { fill: lit(WAX, -0.5) }),
        ellipse(48, 54, 11.5, 11, { fill: down(lit(WAX, 0.3), WAX) }),
        ellipse(48, 54, 7.5, 7, { stroke: lit(WAX, -0.4), width: 2 }),
    ].join(''),
});

/** Its flap stands open, and the sheet looks out. */
const opened = (): Drawing => ({
    width: 96,
    height: 88,
    body: [
        shadow,
        path('M9 38L48 8L87 38z', { fill: lit(PAPER, -0.55), stroke: EDGE, width: 2.5 }),
        rect(19, 14, 58, 50, { fill: down('#d9d3c4', '#a49d8c'), stroke: EDGE, width: 2 }),
        path('M27 24H69M27 32H69M27 40H56', { stroke: '#7c766a', width: 2.5 }),
        path('M8 36L44 60Q48 63 52 60L88 36V75Q88 78 85 78H11Q8 78 8 75z', {
            fill: down(lit(PAPER, -0.25), lit(PAPER, -0.5)),
            stroke: EDGE,
            width: 2.5,
        }),
    ].join(''),
});

/** Letters, and what else there is to read. */
export default {
    信_未读: sealed,
    信_已读: opened,
    礼物: () => resized(goods({ kind: 'thing', icon: 'present', color: '#e8705c' }), 56),
    入口_系统信息: thing('envelope', '#d9b98a'),
    入口_公告: thing('megaphone', '#e0a23a'),
    入口_客服: thing('headphones', '#9fb8c8'),
    入口_战斗报告: thing('crossed-swords', '#b9c4cc'),
    入口_斥候情报: thing('binoculars', '#8fa06a'),
    入口_国令状态: thing('tied-scroll', '#c9a06a'),
    入口_护国军: thing('shield', '#6f9fd0'),
} satisfies Pictures;
