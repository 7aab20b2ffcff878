import { goodsList, int, list, picture, ref, table, text } from '#tools/ref/table';

/** The stages of the hero relics. */
export default table({
    key: ['resId'],
    columns: {
        resId: int,
        armyId: list(ref('duplicateArmy')),
        heroId: ref('hero'),
        iconId: picture,
        levelName: text,
        openDay: int,
        openDay_2: int,
        starReward1: goodsList,
        starReward2: goodsList,
        starReward3: goodsList,
        starReward4: goodsList,
        starReward5: goodsList,
    },
    rows: [],
});
