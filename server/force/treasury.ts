import { dayIncome, dividend, dividendLevel } from '#app/game/model/main/treasuryRules';
import { FORCES } from '#app/game/model/world/cityRules';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumCondition, roleProperty } from '#app/generated/refGen/RefEnum';
import { DAY } from '#app/utils/dayRules';
import { hourOfDay } from '#app/utils/eventRules';
import type { CmdForceStorage, CmdGoods } from '#protobuf/messages';
import { pick, roll } from '../chance';
import { countOf } from '../player/counts';
import { grant } from '../player/goods';
import { refuse } from '../Refusal';
import { remind } from '../reminders';
import type { Role } from '../state';
import type { Turn } from '../Turn';
import { citiesNow } from '../world/worldCities';
import { beSeen, membersOf } from './members';

/*
 * The treasury of a force: its cities fill it, and once a year it is shared out among the members. Whoever buys something
 * leaves a red packet there, in which everybody else finds some diamonds, too.
 */

/** A red packet, and the least and the most that somebody finds in it. */
export interface RedPacket {
    id: number;
    roleId: number;
    /** What the purchase was worth. */
    diamond: number;
    found: readonly number[];
}

export interface Treasury {
    /** What has come in since it was shared out last. */
    diamonds: number;
    packets: RedPacket[];
    /** The number of the last one. */
    lastPacket: number;
}

export const newTreasury = (): Treasury => ({ diamonds: 0, packets: [], lastPacket: 0 });

/** So many red packets lie in the treasury; older ones are gone. */
const PACKETS = 30;

const levelOf = (role: Role, ref: Turn['ref']): number => dividendLevel(countOf(role, enumCondition.merit), ref);

const treasuryOf = ({ state, role }: Turn): Treasury =>
    state.world.forces[role.CmdRole.force]?.treasury ?? newTreasury();

/** The treasury as the player sees it. */
export function storageOf(turn: Turn): CmdForceStorage {
    const { role, ref, roleId } = turn;
    const { diamonds, packets } = treasuryOf(turn);
    return {
        taxDiamond: diamonds,
        addDiamond: turn.yearSeason === 1 ? diamonds : 0,
        achievement: countOf(role, enumCondition.merit),
        level: levelOf(turn.roleNow, ref),
        forceTreasureLevel: sharesOf(turn, role.CmdRole.force),
        tlCmdGoods: role.dividend ? [{ id: roleProperty.diamond, number: String(role.dividend) }] : [],
        cmdForceRedPacket: packets.toReversed().map((packet) => {
            const { name, avatar } = turn.before.roles[packet.roleId]!.CmdRole;
            return { name, avatar, number: packet.diamond, diamond: foundIn(packet, roleId) };
        }),
        redPactetNum: packetsLeft(turn).length,
    };
}

const sharesOf = (turn: Turn, force: number): number =>
    membersOf(turn, force).reduce((sum, role) => sum + levelOf(role, turn.ref), 0);

// ---- what comes in

/** At midnight the cities of each force pay for the day that has passed. */
export function collectTaxes(turn: Turn): void {
    const cities = Object.values(citiesNow(turn));
    for (const force of FORCES) {
        const own = cities.filter((city) => city.force === force);
        turn.state.world.forces[force]!.treasury.diamonds += dayIncome(own, turn.ref);
    }
}

/** Somebody has bought something: he leaves a red packet to his force. Everybody there finds a few diamonds in it, once. */
export function leaveRedPacket(
    turn: Turn,
    { diamond, redPacketNum: found }: Pick<RefRows['payChannel'], 'diamond' | 'redPacketNum'>,
): void {
    const { roleId, present, before } = turn;
    const { force } = turn.role.CmdRole;
    const treasury = treasuryOf(turn);
    treasury.packets = [...treasury.packets, { id: ++treasury.lastPacket, roleId, diamond, found }].slice(-PACKETS);
    // Whoever plays sees it at once.
    for (const id of present) if (before.roles[id]?.CmdRole.force === force) turn.as(id);
}

/** So often one of the people whom nobody plays buys something small. */
const SMALL_PURCHASE = DAY / 2;

export function buySmallThings(turn: Turn, from: number, to: number): void {
    const [product] = turn.ref.RefMgrpayChannel.getRefAll();
    const last = Math.floor(to / SMALL_PURCHASE);
    const first = Math.max(from ? Math.floor(from / SMALL_PURCHASE) + 1 : last, last - PACKETS);
    for (const force of first <= last ? FORCES : []) {
        const people = membersOf(turn, force).filter(({ script }) => script);
        for (let time = first; people.length && time <= last; time++) {
            const { CmdRole } = pick({ chance: 10 * time + force }, people, () => 1);
            const buyer = turn.as(CmdRole.id);
            leaveRedPacket(buyer, product!);
            beSeen(buyer.at(time * SMALL_PURCHASE));
        }
    }
}

// ---- what a member gets

const packetsLeft = (turn: Turn): RedPacket[] => treasuryOf(turn).packets.filter(({ id }) => id > turn.role.lastPacket);

/** Nobody changes what he finds by waiting. */
function foundIn({ id, found: [least = 0, most = 0] }: RedPacket, roleId: number): number {
    return least + Math.floor((most - least + 1) * roll({ chance: 100_000 * id + roleId }));
}

export function takeRedPackets(turn: Turn): CmdGoods[] {
    const packets = packetsLeft(turn);
    if (!packets.length) refuse('redPacketsGone');
    turn.role.lastPacket = treasuryOf(turn).lastPacket;
    const number = packets.reduce((sum, packet) => sum + foundIn(packet, turn.roleId), 0);
    return grant(turn, [{ resId: roleProperty.diamond, number }]);
}

export function takeDividend(turn: Turn): CmdGoods[] {
    const { role } = turn;
    const { dividend: number } = role;
    if (!number) refuse('noRewardYet');
    role.dividend = 0;
    return grant(turn, [{ resId: roleProperty.diamond, number }]);
}

/** On the evening of a winter day the treasury is shared out. */
export function planDividend(turn: Turn): void {
    const { state, now, ref } = turn;
    if (turn.yearSeason) return;
    const hour = ref.RefMgrgameConfig.getRef('key', 'forceRewardHour').value;
    turn.later('dividend', hourOfDay(now, hour, state.timeZone));
}

export const treasuryTimers = {
    /** Each member's share waits for him. */
    dividend(turn: Turn): void {
        const { state, ref } = turn;
        for (const force of FORCES) {
            const { treasury } = state.world.forces[force]!;
            const forceTreasureLevel = sharesOf(turn, force);
            for (const role of membersOf(turn, force)) {
                const year = { taxDiamond: treasury.diamonds, addDiamond: 0, level: levelOf(role, ref) };
                const share = role.script ? 0 : dividend({ ...year, forceTreasureLevel }, 0, 0, ref);
                if (share) turn.as(role.CmdRole.id).role.dividend += share;
            }
            treasury.diamonds = 0;
        }
    },
};

export const remindOfTreasury = (turn: Turn): void =>
    remind(turn, CmdRemindType.force_storage, packetsLeft(turn).length + Number(turn.role.dividend > 0));
