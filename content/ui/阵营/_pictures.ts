import { goods } from '#content/art/goods';
import { resized } from '#content/art/resized';
import type { Drawing, Pictures } from '#tools/ui/drawing';

/**
 * Returns a function, so nothing is drawn until it is called. 96 is also the size at which the
 * wide button shows its picture.
 */
const thing = (icon: string, color: string) => (): Drawing => resized(goods({ kind: 'thing', icon, color }), 96);

/** What the members of a force do together. */
export default {
    功能_金库: thing('open-treasure-chest', '#e0a23a'),
    功能_丧尸: thing('shambling-zombie', '#7fb45c'),
    分红箱: thing('locked-chest', '#c9a06a'),
    分红箱_开: thing('open-treasure-chest', '#f0b43c'),
    宝箱_单人: thing('wooden-crate', '#b08450'),
    宝箱_组队: thing('locked-chest', '#e0a23a'),
    功能_官员: thing('medal', '#e0a23a'),
    功能_执政官: thing('skeleton-key', '#c9a06a'),
    功能_成员: thing('three-friends', '#9fb8c8'),
    功能_目标: thing('flag-objective', '#c8503a'),
    功能_战场: thing('crossed-swords', '#b9c4cc'),
    功能_任务: thing('checklist', '#8fa06a'),
} satisfies Pictures;
