import type { Pictures } from '#tools/ui/drawing';
import { building, buildingIds, GROWN, honours } from '../building/building';
import { logo } from '../logo';
import { deadPeople, people } from '../portrait/people';
import type { PersonLook } from '../portrait/look';
import { head, portrait } from '../portrait/portrait';
import { resized } from '../resized';
import { heroesAtNight, nightCity, nightRoad, wasteland } from '../scene/scenes';

/** A large picture and a head of everyone, "英雄_mechanic" and "英雄_mechanic_头像". */
const portraits = (kind: string, looks: Record<string, PersonLook>) =>
    Object.entries(looks).flatMap(([name, look]) => [
        [`${kind}_${name}`, () => portrait(look)] as const,
        [`${kind}_${name}_头像`, () => head(look, 160)] as const,
    ]);

/** Portraits that the game asks for by number; 0 stands for a hero nobody knows. */
const half = Object.entries({
    0: people.sergeant,
    29: deadPeople.watchman,
    30: deadPeople.wanderer,
    39: deadPeople.bride,
    46: deadPeople.king,
}).map(([number, look]) => [`img_icon_hero_half_${number}`, () => resized(portrait(look), 300)] as const);

/** Buildings on their lots, "建筑_300001_0" to "_3" as they grow, and what their stars add, "建筑_星级_1" to "_5". */
const buildings = buildingIds.flatMap((id) =>
    Array.from({ length: GROWN + 1 }, (_, grown) => [`建筑_${id}_${grown}`, () => building(id, grown)] as const),
);
const stars = [1, 2, 3, 4, 5].map((star) => [`建筑_星级_${star}`, () => honours(star)] as const);

export default {
    登录_背景: heroesAtNight,
    登录_标志: logo,
    加载_背景: nightRoad,
    城市_背景: nightCity,
    荒野_背景: wasteland,
    ...Object.fromEntries([
        ...portraits('英雄', people),
        ...portraits('丧尸', deadPeople),
        ...half,
        ...buildings,
        ...stars,
    ]),
} satisfies Pictures;
