import { building } from '#content/art/building/building';
import { drawNamed } from '#content/art/sets/named';
import buildings from '#content/ref/building';

const SIZE = 180;

/** Buildings for dialogs and, small, as goods: without the air around them. */
export default drawNamed('图标_建筑', [buildings], (id) => ({
    width: SIZE,
    height: SIZE,
    body: `<svg width="${SIZE}" height="${SIZE}" viewBox="25 40 280 280">${building(Number(id), 1).body}</svg>`,
}));
