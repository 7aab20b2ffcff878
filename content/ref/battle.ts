import { int, table, text } from '#tools/ref/table';

/** Kinds of battles. */
export default table({
    key: ['id'],
    columns: { id: int, key: text },
    standsFor: ['key'],
    rows: {
        test: { id: 1 },
        /** For a city of the world. */
        city: { id: 2 },
        /** A chapter of the campaign. */
        duplicate: { id: 3 },
        monster: { id: 4 },
        /** A rally of the force. */
        bandit: { id: 5 },
        guide: { id: 6 },
        corpseInvasion: { id: 7 },
        tournament: { id: 8 },
        arena: { id: 9 },
        /** The compete ranking. */
        duplicateArena: { id: 10 },
        monsterInvasion: { id: 11 },
    },
});
