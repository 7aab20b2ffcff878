import type { RefBase } from '#app/generated/refGen/RefBase';

/* Zombies besiege cities of the forces twice a day: kind 1 at noon, kind 2 in the evening. Hours are the server's. */

export const ZOMBIE_KINDS: readonly number[] = [1, 2];
/** So many hours before, they are seen coming; so many after, the last are gone. */
export const [ZOMBIES_SEEN, ZOMBIES_STAY] = [1, 2];

export function hourOfZombies(kind: number, { RefMgrzombieConfig: config }: RefBase): number {
    const hours = config.getRef('key', kind === 2 ? 'superZombieOpenHour' : 'zombieRefreshHour').value;
    return hours[0]!;
}

/** The armies of a siege: what is there, and how many of it. */
export function armiesOfZombies(kind: number, season: number, { RefMgrzombieConfig: config }: RefBase) {
    if (kind === 2) return config.getRef('key', 'superZombieArmyList').value;
    const bySeason = config.getRef('key', 'zombieArmyList').value;
    return bySeason[season] ?? bySeason[2]!;
}
