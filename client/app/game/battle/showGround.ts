import { ResourceMgr } from '#engine/ResourceMgr';
import type { Com } from '#platform/ui/Com';
import { MAP_STRIPS } from './formation';

/** Lays out the ground of the place where a battle is fought. */
export function showGround(map: Com<'ui://战场地图/组件_战场_地图'>, place: string): void {
    for (const strip of MAP_STRIPS) {
        map.tm(`bg_${strip}`).url = ResourceMgr.handlePath(`战场_${place}_${strip}.png`);
    }
}
