import { int, settings } from '#tools/ref/table';

/** The force's rallies against zombies. Times are in seconds. */
export default settings({
    minPlayer: [int, 1],
    minStartTeam: [int, 2],
    /** Teams of one player, and of all. A full rally starts at once. */
    maxPlayerNum: [int, 2],
    maxTeamNum: [int, 10],
    awaitTime: [int, 600],
    publishIntervalTime: [int, 600],
    battleTime: [int, 15],
    /** Reward boxes that a player can hold. */
    maxRewardNum: [int, 3],
});
