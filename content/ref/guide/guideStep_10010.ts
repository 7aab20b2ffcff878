/*
 * Levels up one building, found by its name so that no id stands here.
 */
import { buildingNamed } from '../_buildings';
import { act, finger, finish, steps } from './_steps';

export default steps(10010, [
    [act('buildingLevelUp', { buildingId: buildingNamed('小木屋').resId, ...finger }), finish],
]);
