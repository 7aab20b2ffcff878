import { component, flag, goodsList, int, list, picture, ref, table, text } from '#tools/ref/table';

/** What differs by the kind of a city. */
export default table({
    key: ['type'],
    columns: {
        type: int,
        desc: text,
        armyNumberLimit: int,
        /** First and last hour between which such cities can be attacked; none: always. */
        attackTime: list(list(int)),
        build: list(ref('cityBuild')),
        diamond: int,
        headPos: list(int),
        iconSize: list(int),
        initTax: goodsList,
        /** On the small map, for each force. */
        leidaIcon1: list(list(picture)),
        /** On the large map, for each force. */
        leidaIcon2: list(list(picture)),
        leidaIcon2Size: list(list(int)),
        /** 1: the first occupation also gives `initTax`. */
        makeDiamond: flag,
        monsterPos: list(int),
        npcLimit: int,
        occupyReward: goodsList,
        salary: goodsList,
        tax: goodsList,
        zombiePos: list(int),
        icon: component,
        icon1: picture,
        rewardBox: picture,
        /** The fire over a city at war. */
        warUrl: component,
    },
    rows: [],
});
