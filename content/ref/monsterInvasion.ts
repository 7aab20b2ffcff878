/*
 * Derives nearly everything about a beast from its id: grade, army and the size of its rewards.
 */
import { goodsList, int, list, ref, table, text } from '#tools/ref/table';
import { achievement, item, power } from './_goods';

/**
 * Beast 2 has grade 1, army 7002, 800 merit, 40000 power, 2 fangs and 10 stones.
 */
const beast = (id: number, name: string, scale: number) => {
    // This id has to exist in `army`, so a new beast needs an army too.
    const army = [7000 + id];
    // Both seasons share this one list.
    const reward = [achievement(400 * id), power(20_000 * id), item('异兽獠牙', id), item('突破石', 5 * id)];
    return {
        id,
        name,
        monsterGrade: id - 1,
        atkAniUrl: `异兽_${name}`,
        scale,
        npcList_season_1: army,
        npcList_season_2: army,
        reward_season_1: reward,
        reward_season_2: reward,
    };
};

/** The beasts that invade the world. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        monsterGrade: int,
        /** Its animation package. */
        atkAniUrl: text,
        scale: int,
        npcList_season_1: list(ref('army')),
        npcList_season_2: list(ref('army')),
        reward_season_1: goodsList,
        reward_season_2: goodsList,
    },
    standsFor: ['name'],
    rows: [beast(1, '舔食者', 3), beast(2, '猎杀者', 3), beast(3, '生化飞龙', 2)],
});
