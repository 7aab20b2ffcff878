import { building } from '#content/art/building/building';
import { drawPackages } from '#content/art/sets/named';
import buildings from '#content/ref/building';

const SIZE = 180;

/** Buildings for dialogs and as goods, without the air around them: a package for each group, and so for what a lot may hold. */
export default drawPackages('图标_建筑', [buildings], (id) => ({
    width: SIZE,
    height: SIZE,
    body: `<svg width="${SIZE}" height="${SIZE}" viewBox="25 40 280 280">${building(Number(id), 1).body}</svg>`,
}));
