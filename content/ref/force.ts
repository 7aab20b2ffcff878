import { NOBODY } from '#app/game/model/world/cityRules';
import type { Force } from '#content/map/world/placeCities';
import { goodsList, int, list, picture, ref, table, text } from '#tools/ref/table';
import { goalsOf } from './_cities';
import { diamond } from './_goods';

const force = (id: Force | typeof NOBODY, name: string, desc: string) => ({
    id,
    name,
    desc,
    city: id === NOBODY ? [] : goalsOf(id),
    icon: `ui://图标_阵营/${id}`,
    icon1: `ui://图标_阵营/${id}_徽章`,
    icon2: `ui://图标_阵营/${id}_小`,
    reward: [diamond(200)],
});

/** The forces that fight for the world. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        desc: text,
        /** The cities that the force strives for, in order. */
        city: list(ref('city')),
        icon: picture,
        icon1: picture,
        icon2: picture,
        reward: goodsList,
    },
    standsFor: ['name'],
    rows: [
        force(1, '青禾同盟', '先种地，再打仗。打赢了，地也就多了。'),
        force(2, '灯塔议会', '每条街都要亮灯，每件事都要表决，只有撤退不用。'),
        force(3, '赤炉军团', '炉子不灭，谁也别提收工。'),
        // Whose cities belong to nobody alive.
        force(4, '无主之地', '谁先到，就是谁的。前提是先到的还活着。'),
    ],
});
