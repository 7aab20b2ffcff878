import type { Messages } from '#protobuf/messages';
import type { Turn } from '../Turn';

/*
 * What a player is told only once. A phone that is locked counts as there for long, so it is kept until his device asks for
 * something later, and told again when he enters before that. What he has paid for is kept until his device names its receipt:
 * requests still arrive on many a line that brings nothing back.
 */

/** So many of each kind wait for a player: the last ones. */
const KEPT = {
    CmdTipsBroMsg: 3,
    CmdNewScoutInfoBroMsg: 5,
    CmdPayResultBroMsg: Infinity,
    CmdBuildingResIdBroMsg: 5,
    CmdWorldCityOrderBroMsg: 1,
    CmdCenterCityEndBroMsg: 1,
};

type Kind = keyof typeof KEPT;

/** Something told at a moment of the server's clock. */
export type News = { [Name in Kind]: { at: number; name: Name; message: Messages[Name] } }[Kind];

/** Milliseconds within which a request may have been on its way already when the player was told. */
const ON_ITS_WAY = 1000;

/** A player reads what has become of something, at once or when he is back. */
export const tell = (turn: Turn, roleId: number, tips: string): void =>
    tellOnce(turn.as(roleId), { name: 'CmdTipsBroMsg', message: { tips } });

/** The player hears of it at once or when he is back. */
export function tellOnce(turn: Turn, news: Omit<News, 'at'>): void {
    const { roleId, before, clock, present } = turn;
    if (before.roles[roleId]?.script) return;
    const { role } = turn;
    const one = { ...news, at: clock } as News;
    const isLike = ({ name }: News): boolean => name === one.name;
    const like = [...role.news.filter(isLike), one].slice(-KEPT[one.name]);
    role.news = [...role.news.filter((other) => !isLike(other)), ...like];
    if (present.has(roleId)) turn.push(one.name, one.message);
}

/** Whoever enters hears what has come while his device couldn't. */
export function tellNews(turn: Turn): void {
    for (const one of turn.role.news) {
        turn.push(one.name, one.message);
        one.at = turn.clock;
    }
}

/** A device that asks for something has heard what it was told before. */
export function forgetNews({ role, roleId, session, clock }: Turn): void {
    if (!role.news.length || session?.roleId !== roleId || !session.known) return;
    const left = role.news.filter((one) => receiptOf(one) || one.at + ON_ITS_WAY > clock);
    if (left.length < role.news.length) role.news = left;
}

const receiptOf = (one: News): number | undefined =>
    one.name === 'CmdPayResultBroMsg' ? one.message.tlCmdPayResult[0]?.receipt : undefined;

/** The player has seen these purchases. */
export function forgetReceipts({ role }: Turn, receipts: readonly number[]): void {
    if (receipts.length) role.news = role.news.filter((one) => !receipts.includes(receiptOf(one) ?? 0));
}
