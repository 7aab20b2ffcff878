import { int, table, text } from '#tools/ref/table';

/**
 * What tasks can ask for. A condition adds a `number`, and a `subType` where it says which.
 * Amounts add up from the player's first day on, so that nothing done early is lost; the rest is read off what he owns.
 */
export default table({
    key: ['type'],
    columns: { type: int, key: text },
    standsFor: ['key'],
    rows: {
        // The defence line.
        gunHits: { type: 1 },
        /** Times that its idle income was collected. */
        lineIncome: { type: 2 },
        /** The section reached. */
        lineSection: { type: 3 },
        gunLevel: { type: 4 },
        /** Boxes of the kind `subType`, or of all. */
        boxes: { type: 5 },
        /** The client says when: once a box has been opened. */
        openBox: { type: 88 },

        // Heroes.
        heroes: { type: 10 },
        recruits: { type: 11 },
        /** Heroes of level `subType`. */
        heroesAtLevel: { type: 12 },
        /** Heroes of grade `subType`. */
        heroesAtGrade: { type: 13 },
        /** Kinds of soldiers under heroes that have reached grade `subType`. */
        soldiersAtGrade: { type: 14 },
        /** Levels that skills have gained. */
        skillLevels: { type: 15 },
        /** Fragments of heroes taken apart. */
        decomposed: { type: 16 },
        explorations: { type: 17 },
        /** Doses that the secretary has had. */
        cures: { type: 18 },

        // The city.
        /** Buildings of the group `subType` on lots. */
        built: { type: 60 },
        /** The lot `subType` is open. */
        lotOpen: { type: 61 },
        /** Times that the income of buildings was collected. */
        collections: { type: 62 },
        bankTaps: { type: 63 },
        /** Gold ever earned. */
        goldEarned: { type: 64 },
        /** Gold that the city earns a second. */
        goldRate: { type: 65 },
        /** Buildings of star `subType`. */
        buildingsAtStar: { type: 66 },
        /** Buildings of level `subType`. */
        buildingsAtLevel: { type: 67 },
        /** Soldiers of the kind `subType`, or of all. */
        trained: { type: 68 },
        /** Levels of research, of the technology `subType` or of all. */
        researched: { type: 69 },
        equipsMade: { type: 70 },

        // The army.
        militaryRank: { type: 80 },
        /** Privileges of ranks that were unlocked. */
        privileges: { type: 81 },
        marches: { type: 82 },
        /** Battles for cities. */
        cityBattles: { type: 83 },
        /** Combat merit ever earned. */
        merit: { type: 84 },
        /** Fights in the compete ranking. */
        competes: { type: 85 },
        /** The stage of the hero relic that was passed. */
        relicStage: { type: 86 },

        /** Days on which the player was in the game. */
        logins: { type: 90 },
    },
    plain: true,
});
