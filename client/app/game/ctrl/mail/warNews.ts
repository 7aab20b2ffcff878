/*
 * Turns three kinds of war data into one shape, WarNews, so that a single kind of list row can
 * show them all. Scout reports and the end of training come as arguments; the cities' orders, the
 * fortresses and the names behind ids are looked up in the client's caches, models and tables.
 * Nothing is stored here, so the remaining minutes are right only for the moment of the call.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { CmdForceProduceOrderInfoRspMsg, CmdScoutInfo, CmdWorldCityOrder } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { GameOrder, isMark, ORDER_NAMES } from '#app/game/model/world/orderRules';
import { TimeUtil } from '#app/utils/TimeUtil';

/** A line about a city; 0: it is about all. */
export interface WarNews {
    cityId: number;
    /** Whose sign stands beside it. */
    force: number;
    title: string;
    text: string;
    time: string;
    isBad?: boolean;
}

const MINUTE = 60_000;
const nameOf = (cityId: number): string => DI.Ref.RefMgrcity.getRef('id', cityId)?.name ?? '';
const dateOf = (ms: number): string => TimeUtil.time2String2(ms, true);

/** What scouts have seen. */
export const scoutNews = (scouted: readonly CmdScoutInfo[]): WarNews[] =>
    scouted.map(({ cityId, actForce, title, content, sendTime, flag }) => ({
        cityId,
        force: actForce,
        title,
        text: content,
        time: dateOf(sendTime),
        isBad: flag > 0,
    }));

/** The orders and marks of the player's force, with the minutes that they still hold. */
export function orderNews({ endTime }: Pick<CmdForceProduceOrderInfoRspMsg, 'endTime'>): WarNews[] {
    const now = TimeUtil.now();
    const { force } = DI.CacheMgr.getCmdRole()!;
    // Shaped like a city's order, so that it goes through the same filter, sorting and wording as
    // the rest.
    const training = { type: GameOrder.TRAINING, endTime, roleName: '', officerId: 0 };
    const all: { cityId: number; order: CmdWorldCityOrder }[] = [
        { cityId: 0, order: training },
        ...DI.CacheMgr.getTlCmdWorldCity().flatMap(({ id, tlCmdWorldCityOrder }) =>
            tlCmdWorldCityOrder.map((order) => ({ cityId: id, order })),
        ),
    ];
    // Expired ones are dropped first. Orders come before marks, as false counts 0 and true 1, and
    // within each group the one that ends soonest leads.
    return all
        .filter(({ order }) => order.endTime > now)
        .toSorted((a, b) => Number(isMark(a.order)) - Number(isMark(b.order)) || a.order.endTime - b.order.endTime)
        .map(({ cityId, order }) => {
            const post = DI.Ref.RefMgrofficer.getRef('id', order.officerId)?.name ?? '';
            const what = isMark(order) ? order.notice : ORDER_NAMES[order.type as keyof typeof ORDER_NAMES];
            // Minutes are rounded up: 90,000 ms left are 1.5 minutes and read as 2. As expired
            // ones are gone by now, the smallest number shown is 1.
            return {
                cityId,
                force,
                title: [nameOf(cityId), what].filter(Boolean).join(' · '),
                text: order.roleName ? `${post} ${order.roleName}` : FW.G_W('全阵营训练士兵更快'),
                time: StringUtil.format(FW.G_W('剩余{0}分钟'), Math.ceil((order.endTime - now) / MINUTE)),
            };
        });
}

/** Fortresses that another force has taken. */
export const guardNews = (): WarNews[] =>
    DI.ModelMgr.ModelMail.getTlForceGuardInfo().map(({ id, name }) => {
        // The time may be absent, and then 0 is what gets formatted.
        const { force, occupyTime = 0 } = DI.CacheMgr.getCmdWorldCity(id)!;
        const holder = DI.Ref.RefMgrforce.getRef('id', force)!.name;
        return {
            cityId: id,
            force,
            title: name,
            isBad: true,
            time: dateOf(occupyTime),
            text: StringUtil.format(FW.G_W('{0}占着我们的要塞，护国军等你带队收复'), holder),
        };
    });
