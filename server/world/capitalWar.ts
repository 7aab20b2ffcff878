import { capitalBonus, daysToWar, isWarOver } from '#app/game/model/captialWar/capitalWarRules';
import { CAPITAL, FORCES, GATES, isAtCapital, NOBODY } from '#app/game/model/world/cityRules';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { hourAt } from '#app/utils/eventRules';
import type { CmdCenterCityRank } from '#protobuf/messages';
import { type Fight, kills } from '../battle/fight';
import { breakOff } from '../battle/liveBattles';
import { pick } from '../chance';
import { happen } from '../people/happen';
import { proclaim } from '../player/chat';
import { sendRewards } from '../player/mail';
import { tellOnce } from '../player/news';
import { remind } from '../reminders';
import type { Track } from '../trade/tracks';
import type { Turn } from '../Turn';
import { cityOf, conquer } from './worldCities';

/*
 * The war for the capital. On some evenings its gates can be attacked, and from them the capital. Whoever holds it at the end
 * trains and researches faster until the next war.
 */

export interface CapitalWar {
    isOn: boolean;
    /** The day of the latest war; 0 before the first one. */
    day: number;
    /** What each player has achieved in it. */
    merit: Record<number, number>;
    /** The last one that has ended: who won, and the best of all. */
    winner: number;
    ranking: CmdCenterCityRank[];
}

export const noCapitalWar: CapitalWar = { isOn: false, day: 0, merit: {}, winner: NOBODY, ranking: [] };

/** What one beaten soldier counts for. */
const MERIT = 10;

export const isInCapital = ({ ref }: Pick<Turn, 'ref'>, cityId: number): boolean =>
    isAtCapital(ref.RefMgrcity.getRef('id', cityId)?.cityType);

/** Whether the player's force has what the capital brings: not while it is fought for. */
const hasCapital = ({ state: { world }, role }: Turn): boolean =>
    world.CmdWorldCity[CAPITAL]!.force === role.CmdRole.force && !world.capitalWar.isOn;

/** How much faster the player's force trains or researches, since it holds the capital. */
export const capitalRate = (turn: Turn, key: Parameters<typeof capitalBonus>[0]): number =>
    hasCapital(turn) ? capitalBonus(key, turn.ref) : 0;

/** There is one war on each of its days. */
export function beginCapitalWar(turn: Turn): void {
    const { world } = turn.state;
    const { day, seasonDay, season, ref } = turn;
    if (world.capitalWar.day === day || daysToWar(seasonDay, season, ref)) return;
    Object.assign(world.capitalWar, { isOn: true, day, merit: {} });
}

/** A battle there has ended: its fighters are known for it. */
export function countMerit(turn: Turn, { batches }: Fight): void {
    const { merit } = turn.state.world.capitalWar;
    for (const [roleId, beaten] of kills(batches)) {
        if (roleId <= 0 || !beaten) continue;
        merit[roleId] = (merit[roleId] ?? 0) + MERIT * beaten;
        turn.as(roleId);
    }
}

/** Those who fight for the capital, the best first; of one force, or of all. */
export function ranking({ state }: Turn, force = 0): CmdCenterCityRank[] {
    return Object.entries(state.world.capitalWar.merit)
        .flatMap(([id, achievement]) => {
            const { CmdRole } = state.roles[Number(id)]!;
            return force && CmdRole.force !== force ? [] : { CmdRole, achievement };
        })
        .toSorted((a, b) => b.achievement - a.achievement || a.CmdRole.id - b.CmdRole.id)
        .map(({ CmdRole: { id, avatar, name, force: of }, achievement }, i) => ({
            index: i + 1,
            roleId: id,
            avatar,
            name,
            achievement,
            force: of,
        }));
}

/** The war ends as soon as its rule says so: everybody leaves, and whoever holds the capital has won. */
export function endIfOver(turn: Turn): void {
    const { state, now, ref, before } = turn;
    const { capitalWar } = state.world;
    const { force: holder, state: battle } = cityOf(turn, CAPITAL);
    const capital = { hour: hourAt(now, state.timeZone), force: holder, state: battle };
    if (!capitalWar.isOn || !isWarOver(capital, ref)) return;
    // A war that nobody has seen is decided by luck.
    const isSeen = Object.keys(capitalWar.merit).length > 0 || turn.isWatched;
    const force = isSeen ? holder : pick(state.world, FORCES, () => 1);
    for (const cityId of [CAPITAL, ...Object.values(GATES)]) {
        delete state.world.sieges[cityId];
        breakOff(turn, cityId);
        Object.assign(cityOf(turn, cityId), { state: 0, tlForce: [] });
        // Its gates are the winner's.
        conquer(turn, cityId, force);
    }
    const most = ref.RefMgrcenterConfig.getRef('key', 'clearRank').value;
    Object.assign(capitalWar, { isOn: false, winner: force, ranking: ranking(turn).slice(0, most) });
    for (const { CmdRole, heroesInWorld, script } of Object.values(before.roles)) {
        const there = Object.values(heroesInWorld).filter(({ cityId = 0 }) => isInCapital(turn, cityId));
        for (const { resId } of there) {
            Object.assign(turn.as(CmdRole.id).role.heroesInWorld[resId]!, { cityId: 0, battleIndex: 0 });
        }
        if (script) continue;
        // Whoever is of the winner's force has a reward waiting.
        const own = turn.as(CmdRole.id);
        if (!capitalWar.merit[CmdRole.id]) continue;
        const hasWon = CmdRole.force === force;
        sendRewards(
            own,
            ref.RefMgrcenterConfig.getRef('key', hasWon ? 'winReward' : 'failReward').value,
            '首府争夺战',
            hasWon
                ? '首府楼顶换上了我们的旗。\n今晚出过力的人都有一份，这是你的。'
                : '首府这次没拿下来。\n出过力的人照样有一份，先把伤养好。',
        );
    }
    const { name } = ref.RefMgrforce.getRef('id', force)!;
    proclaim(turn, `${name}赢下了[#city${CAPITAL}]争夺战`);
    happen(turn, 'capital', force, { force: name });
    for (const id of turn.present) tellOnce(turn.as(id), { name: 'CmdCenterCityEndBroMsg', message: {} });
}

// ---- rewards

/** Its force's members have one each day. */
const hasDailyReward = (turn: Turn): boolean => hasCapital(turn) && !isDailyRewardTaken(turn);
export const dailyClaim = ({ day }: Turn): [string, number] => ['capital', day];
export const isDailyRewardTaken = (turn: Turn): boolean => !!turn.role.claimed[dailyClaim(turn).join(' ')];

/** What the player has achieved in today's war. */
export function meritOf({ state, roleId, day }: Turn): number {
    const { capitalWar } = state.world;
    return capitalWar.day === day ? (capitalWar.merit[roleId] ?? 0) : 0;
}

/** Rewards for it, until midnight. */
export const capitalAchievements: Track = {
    name: 'capital',
    title: '首府争夺战',
    run: ({ state, day }) => (state.world.capitalWar.day === day ? day : 0),
    steps(turn) {
        const merit = meritOf(turn);
        return turn.ref.RefMgrpersonalAchievement.getRefAll().map(({ id, number, rewards }) => ({
            id,
            earned: merit >= number,
            rewards,
            isOwed: true,
        }));
    },
    badge: CmdRemindType.center_achievement_reward,
};

export function remindOfCapital(turn: Turn): void {
    remind(turn, CmdRemindType.center_daily_reward, Number(hasDailyReward(turn)));
}
