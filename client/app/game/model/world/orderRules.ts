import type { CmdWorldCityOrder } from '#protobuf/messages';
import { CityType } from './cityRules';

/** The rows of the table `gameOrder`: what officers can order, and the marks that they write over cities. */
export enum GameOrder {
    SIEGE = 1,
    GARRISON = 2,
    ADMINISTRATION = 3,
    CONSTRUCTION = 4,
    TRAINING = 5,
    ATTACK_MARK = 6,
    DEFENCE_MARK = 7,
}

export const ORDER_NAMES = {
    [GameOrder.SIEGE]: '攻城令',
    [GameOrder.GARRISON]: '守城令',
    [GameOrder.ADMINISTRATION]: '行政令',
    [GameOrder.CONSTRUCTION]: '建设令',
    [GameOrder.TRAINING]: '训练令',
} as const;

/** What a mark can say at most. */
export const LONGEST_MARK = 16;

type Order = Pick<CmdWorldCityOrder, 'type' | 'endTime' | 'notice'>;

export const isMark = ({ type }: Pick<Order, 'type'>): boolean =>
    type === GameOrder.ATTACK_MARK || type === GameOrder.DEFENCE_MARK;

const firstOf =
    (...types: readonly GameOrder[]) =>
    <T extends Order>(orders: readonly T[], now: number): T | undefined =>
        orders.find(({ type, endTime }) => types.includes(type) && endTime > now);

/** Of several, the first that still holds is shown. */
export const activeOrder = firstOf(GameOrder.SIEGE, GameOrder.GARRISON);
/** What concerns fights comes before what concerns building. */
export const shownOrder = <T extends Order>(orders: readonly T[], now: number): T | undefined =>
    activeOrder(orders, now) ?? firstOf(GameOrder.ADMINISTRATION, GameOrder.CONSTRUCTION)(orders, now);
export const activeMark = firstOf(GameOrder.ATTACK_MARK, GameOrder.DEFENCE_MARK);

/** The order that concerns a city's enemies. */
export const fightingOrder = (isOwn: boolean): GameOrder => (isOwn ? GameOrder.GARRISON : GameOrder.SIEGE);
/** The order that concerns building in an own city: from the main city it holds for all of them. */
export const buildingOrder = (cityType: number): GameOrder =>
    cityType === CityType.main ? GameOrder.ADMINISTRATION : GameOrder.CONSTRUCTION;
