import { conditions, int, picture, type rowOf, table, text } from '#tools/ref/table';
import type cityBuildEffect from './cityBuildEffect';

type Effect = Parameters<typeof rowOf<(typeof cityBuildEffect.rows)[number]>>[1];

/** What each one raises, in thousandths a level. */
export const works: Record<string, [key: Effect, number: number]> = {
    城墙: ['battle', 20],
    兵站: ['npc_recover_add', 50],
    发电站: ['power_add', 50],
    粮仓: ['npc_add', 20],
    公路: ['march_speed', 20],
};

/** What can be built in a city of the world. */
export default table({
    key: ['resId'],
    columns: {
        resId: int,
        name: text,
        condition: conditions,
        icon: picture,
    },
    standsFor: ['name'],
    rows: Object.keys(works).map((name, i) => ({
        resId: i + 1,
        name,
        condition: [],
        icon: `ui://世界城池/建设_${name}`,
    })),
});
