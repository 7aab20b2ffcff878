import type { RefBase } from '#app/generated/refGen/RefBase';
import type { CmdWorldMonsterInvasionInfo } from '#protobuf/messages';

/* A beast leads some armies. Whoever beats the last of them beats it; until then those that were beaten come back, one by one. */

/** What `rewardStatus` says: it lives, it is beaten and the player has a share in that, or he has taken his reward. */
export const RewardStatus = { alive: 0, ready: 1, taken: 2 } as const;

type Armies = Pick<CmdWorldMonsterInvasionInfo, 'monsterId' | 'soldierNumber' | 'isBattle' | 'lastRecoverTime'>;

/** Facts of the settings about one beast. */
export function beastFacts(monsterId: number, { RefMgrmonsterInvasion, RefMgrmonsterInvasionConfig: config }: RefBase) {
    const { monsterGrade: grade } = RefMgrmonsterInvasion.getRef('id', monsterId)!;
    return {
        level: config.getRef('key', 'tlMonsterLevel').value[grade]!,
        power: config.getRef('key', 'tlMonsterAttack').value[grade]!,
        armies: config.getRef('key', 'monsterSoldierNumber').value[grade]!,
        /** Until one of them comes back. */
        recovery: 1000 * config.getRef('key', 'soldierRecoverTime').value,
    };
}

/** How many armies it has by now, and when the next one comes back: never while it fights, or has all. */
export function armiesNow(beast: Armies, now: number, ref: RefBase): { number: number; nextAt: number } {
    const { soldierNumber, isBattle, lastRecoverTime: since = 0 } = beast;
    const { armies, recovery } = beastFacts(beast.monsterId, ref);
    const isResting = soldierNumber > 0 && !isBattle;
    const back = isResting ? Math.max(0, Math.floor((now - since) / recovery)) : 0;
    const number = Math.min(soldierNumber + back, armies);
    return { number, nextAt: isResting && number < armies ? since + (back + 1) * recovery : 0 };
}
