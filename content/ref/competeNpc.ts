import { int, list, ref, table, text } from '#tools/ref/table';
import { range } from './_curves';
import { nameOf } from './_names';

/** Who stands on a place of the ladder that no player holds: up to the last place of each, the same armies in another order. */
const LINE_UPS: [last: number, armies: number[]][] = [
    [50, [6011, 6012, 6013, 6014, 6015]],
    [100, [6006, 6007, 6008, 6009, 6010]],
    [200, [6001, 6004, 6005, 6006, 6007]],
    [500, [6001, 6002, 6004, 6005]],
    [1000, [6001, 6002, 6003]],
];
const HEADS = [610001, 610002, 610003, 610004, 610005, 610006, 600001, 600002, 600003, 620001, 620002, 620003];

const turned = (armies: readonly number[], by: number): number[] =>
    armies.map((_, i) => armies[(i + by) % armies.length]!);

/** Compete ranking NPC opponents, by their places. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        avatar: text,
        npcInfactPower: int,
        npcList: list(ref('army')),
        npcName: text,
    },
    standsFor: 'nothing',
    rows: range(1, 1000).map((id) => ({
        id,
        avatar: String(HEADS[(7 * id) % HEADS.length]),
        npcInfactPower: 5000,
        npcList: turned(LINE_UPS.find(([last]) => id <= last)![1], id),
        npcName: nameOf(id),
    })),
});
