import { ResourceMgr } from '#engine/ResourceMgr';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { MAP_STRIPS } from './formation';

/** Where battles are fought, and what lies behind the enemy there. */
const HORIZONS = { 城门: '城门', 野外: '野外', 防线: '野外', 擂台: '擂台' };
export type BattlePlace = keyof typeof HORIZONS;

/** Its ground as it lies there today: in winter there is snow, but where people have swept it away. */
export function groundOf(place: BattlePlace): string[] {
    const isSnowy = place !== '擂台' && DI.ModelMgr.ModelTime.getSeasonIdx() === 0;
    return MAP_STRIPS.map((strip) => `战场_${place}${isSnowy ? '_冬' : ''}_${strip}`);
}

const horizonOf = (place: BattlePlace): string => `战场_${HORIZONS[place]}_远景`;

/** Lays out the place where a battle is fought. */
export function showGround(map: Com<'ui://战场地图/组件_战场_地图'>, place: BattlePlace): void {
    for (const [i, name] of groundOf(place).entries())
        map.tm(`bg_${MAP_STRIPS[i]!}`).url = ResourceMgr.handlePath(`${name}.png`);
    map.tm('bg_horizon').url = ResourceMgr.handlePath(`${horizonOf(place)}.png`);
    for (const motion of ['t0', 't1'] as const) map.tm('com_air').tmt(motion).play(undefined, -1);
}
