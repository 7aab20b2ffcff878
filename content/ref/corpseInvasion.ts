import { goodsList, int, list, ref, table } from '#tools/ref/table';
import { item } from './_goods';
import { range } from './_curves';

/** Rewards grow up to that many. */
const MOST = 100;

/** The waves of the corpse invasion: who leads each, by the season of the server, and what that many beaten waves bring. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        npcList_season_1: list(ref('army')),
        npcList_season_2: list(ref('army')),
        reward: goodsList,
    },
    standsFor: 'progress',
    rows: range(1, 200).map((id) => ({
        id,
        npcList_season_1: [5001 + ((id - 1) % 3)],
        npcList_season_2: [5004 + ((id - 1) % 3)],
        reward: [item('丧尸样本', Math.min(id, MOST))],
    })),
});
