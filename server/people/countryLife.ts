import { Post } from '#app/game/model/main/postRules';
import { CityType, FORCES, NOBODY } from '#app/game/model/world/cityRules';
import { GameOrder, isMark } from '#app/game/model/world/orderRules';
import { DAY } from '#app/utils/dayRules';
import type { CmdRole, CmdWorldCity } from '#protobuf/messages';
import { pick, roll } from '../chance';
import { beSeen } from '../force/members';
import { signerOf } from '../force/posts';
import { fillRanks } from '../player/heroes';
import { geography } from '../world/geography';
import { announce, ordersOf, writeOrders } from '../world/orders';
import type { Role } from '../state';
import type { Turn } from '../Turn';
import { buildOn, citiesNow } from '../world/worldCities';

/*
 * What the people whom nobody plays do with the cities of the world: they govern, guard and build them, and say which ones to
 * fight for. Each of these is a habit, as `population.ts` describes them.
 */

const HOUR = 3_600_000;
/** Heroes go elsewhere so often, and officers give a new order and write new marks: by then the last ones have ended. */
const [MOVES, ORDERS, MARKS] = [12 * HOUR, 6 * HOUR, 2 * HOUR];
/** Of four people, so many are at the front. */
const AT_FRONT = 3;
/** What is built in a city on one day, more or less; and for how many days it was when the first player came. */
const [WORK, DAYS_BEFORE] = [700, 15];

const CALLS: Partial<Record<GameOrder, readonly string[]>> = {
    [GameOrder.ATTACK_MARK]: ['今晚拿下这里', '集合，别单走', '先打这座', '他们睡着了', '这里有热水'],
    [GameOrder.DEFENCE_MARK]: ['守住，晚饭管够', '缺人驻守', '别让他们过桥', '换防看这里', '墙还没修好'],
};

const isNew = (from: number, to: number, every: number): boolean =>
    !from || Math.floor(from / every) < Math.floor(to / every);

/** Members of a force whom nobody plays. */
const peopleOf = ({ state }: Turn, force: number): CmdRole[] =>
    Object.values(state.roles).flatMap(({ script, CmdRole }) => (script && CmdRole.force === force ? CmdRole : []));

/** Towns and larger cities that somebody holds. */
const townsOf = (turn: Turn): CmdWorldCity[] =>
    Object.values(citiesNow(turn)).filter(
        ({ id, force }) => force !== NOBODY && turn.ref.RefMgrcity.getRef('id', id)!.cityType !== CityType.stronghold,
    );

/** The cities of a force at whose borders others begin, and those others as far as they can be taken. */
function frontOf(turn: Turn, force: number): { own: number[]; foreign: number[] } {
    const cities = citiesNow(turn);
    const { cityEdgeCity } = geography().file;
    const own: number[] = [];
    const foreign = new Set<number>();
    for (const { id, force: owner } of Object.values(cities)) {
        const others =
            owner === force ? (cityEdgeCity[id] ?? []).filter((other) => cities[other]?.force !== force) : [];
        if (others.length) own.push(id);
        for (const other of others)
            if (turn.ref.RefMgrcity.getRef('id', other)!.cityType !== CityType.main) foreign.add(other);
    }
    return { own, foreign: [...foreign] };
}

/** Most go to the front with their heroes, some stay at home. */
export function guard(turn: Turn, from: number, to: number): void {
    if (!isNew(from, to, MOVES)) return;
    for (const force of FORCES) {
        // Strongholds are left to their own guards: there beginners win their first battles.
        const own = frontOf(turn, force).own.filter(
            (id) => turn.ref.RefMgrcity.getRef('id', id)!.cityType !== CityType.stronghold,
        );
        for (const { id } of peopleOf(turn, force)) {
            const luck = { chance: id + Math.floor(to / MOVES) };
            const goes = own.length > 0 && pick(luck, [true, false], (front) => (front ? AT_FRONT : 1));
            const cityId = goes ? pick(luck, own, () => 1) : 0;
            for (const hero of Object.values(turn.state.roles[id]!.heroesInWorld)) {
                // Who fights stays.
                if (hero.battleIndex) continue;
                hero.cityId = cityId;
                fillRanks(turn.as(id), hero.resId);
            }
        }
    }
}

/** Officers say what to fight for. */
export function command(turn: Turn, from: number, to: number): void {
    for (const force of FORCES) {
        const [president, chief] = [Post.president, Post.chief].map((post) => signerOf(turn, force, post));
        const { own, foreign } = frontOf(turn, force);
        const give = (type: GameOrder, every: number, officer: Role | undefined, cities: number[]): void => {
            if (!officer || !isNew(from, to, every) || !cities.length) return;
            const { name: roleName, nobility: officerId } = officer.CmdRole;
            const since = Math.floor(to / every) * every;
            const luck = { chance: since / HOUR + 10 * force + type };
            const cityId = pick(luck, cities, () => 1);
            const calls = CALLS[type];
            const endTime = since + 1000 * turn.ref.RefMgrgameOrder.getRef('type', type)!.time;
            const orders = ordersOf(turn, force, cityId);
            if (endTime <= to || orders.some((order) => order.type === type || (calls && isMark(order)))) return;
            const notice = calls && { notice: pick(luck, calls, () => 1) };
            writeOrders(turn, force, cityId, [...orders, { type, endTime, roleName, officerId, ...notice }]);
            beSeen(turn.as(officer.CmdRole.id).at(since));
            if (!calls) announce(turn, force, cityId, type);
        };
        // One force after the other.
        const isAttacking = Math.floor(to / ORDERS) % FORCES.length === force - 1;
        const order = isAttacking ? GameOrder.SIEGE : GameOrder.GARRISON;
        give(order, ORDERS, president, isAttacking ? foreign : own);
        give(GameOrder.ATTACK_MARK, MARKS, chief, foreign);
        give(GameOrder.DEFENCE_MARK, MARKS, chief, own);
    }
}

/** Each day something grows in each town. */
export function build(turn: Turn, from: number, to: number): void {
    const dayOf = (at: number): number => Math.floor((at - turn.state.startDate) / DAY);
    const first = from ? dayOf(from) + 1 : dayOf(to) + 1 - DAYS_BEFORE;
    if (first > dayOf(to)) return;
    for (const { id } of townsOf(turn)) {
        const { build: works } = turn.ref.RefMgrcityType.getRef(
            'type',
            turn.ref.RefMgrcity.getRef('id', id)!.cityType,
        )!;
        if (!works.length) continue;
        const done = new Map<number, number>();
        for (let day = first; day <= dayOf(to); day++) {
            const work = works[(id + day + DAYS_BEFORE) % works.length]!;
            const amount = Math.round(WORK * (0.5 + roll({ chance: 1000 * id + day })));
            done.set(work, (done.get(work) ?? 0) + amount);
        }
        for (const [work, exp] of done) buildOn(turn, id, work, exp);
    }
}
