/*
 * Turns a table of line paths into named button signs, 符号_ before the key. `sign` strokes the same
 * path twice, first wide and dark, moved 2 down, then narrower and light on top.
 */
import type { Drawing } from '#tools/ui/drawing';
import { between, path } from './svg';

/** The simple signs on buttons, as lines in a square of 48. */
const LINES = {
    返回: 'M28 11L15 24L28 37M16 24H38',
    关闭: 'M13 13L35 35M35 13L13 35',
    加: 'M24 11V37M11 24H37',
    减: 'M11 24H37',
    左: 'M29 11L16 24L29 37',
    右: 'M19 11L32 24L19 37',
    下: 'M11 19L24 32L37 19',
    说明: 'M17 18C17 8 32 8 32 17C32 23 24 23 24 29M24 37V37.5',
    搜索: 'M30 30L39 39M21 33A12 12 0 1 1 21.1 33',
    更多: 'M12 24V24.5M24 24V24.5M36 24V24.5',
    编辑: 'M13 35L15 27L31 11L37 17L21 33zM27 15L33 21',
    分享: 'M34 13L14 24L34 35M31.5 13a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0M11.5 24a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0M31.5 35a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0',
    锁: 'M13 22H35V37H13zM17 22V16A7 7 0 0 1 31 16V22',
    勾: 'M11 25L20 34L37 14',
};

/**
 * Round ends turn the strokes of 更多, only 0.5 long, into dots as wide as the line.
 */
const ROUND = 'stroke-linecap="round" stroke-linejoin="round"';

/** White, so that layouts can tint it, on its own shadow. */
function sign(lines: string): Drawing {
    // The light runs between fixed points of the square, y 8 to 40, so tall and flat signs are
    // shaded alike.
    return {
        width: 48,
        height: 48,
        body:
            path(lines, { stroke: '#0b0d10', width: 8, opacity: 0.55, more: `${ROUND} transform="translate(0 2)"` }) +
            path(lines, { stroke: between([0, 8], [0, 40], '#ffffff', '#cdd3d8'), width: 5.5, more: ROUND }),
    };
}

export const signs = Object.fromEntries(Object.entries(LINES).map(([name, lines]) => [`符号_${name}`, sign(lines)]));
