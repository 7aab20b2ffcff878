import { goods } from '#content/art/goods';
import { resized } from '#content/art/resized';
import { drawNamed } from '#content/art/sets/named';
import heroJob from '#content/ref/heroJob';

const SIGNS: Record<string, [icon: string, color: string]> = {
    参谋: ['chess-knight', '#4a86b8'],
    军事: ['crossed-swords', '#b8503c'],
    全能: ['round-star', '#c9963a'],
};

export default drawNamed('图标_职业', [heroJob], (name) => {
    const [icon, color] = SIGNS[name!]!;
    return resized(goods({ kind: 'coin', icon, color }), 44);
});
