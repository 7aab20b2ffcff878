import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import type { MailContent } from '#app/game/model/mail/mailRules';
import { type Goods, together } from '#app/ref/goodsRules';
import type { CmdGoods, CmdMail, CmdMailView } from '#protobuf/messages';
import { dateOf } from '../calendar';
import { refuse } from '../Refusal';
import { remind } from '../reminders';
import type { Turn } from '../Turn';
import { grantWhatFits, summedUp } from './goods';

/** A mail to a player. What lies in it waits until he takes it, for as long as that may be. */
export interface Mail {
    id: number;
    title: string;
    text: string;
    goods: Goods[];
    sentAt: number;
    /** It holds what has come since then, and nobody has looked at. */
    since?: number;
    isRead: boolean;
    isTaken: boolean;
}

/** There is one kind. */
const SYSTEM = 1;

const waits = ({ goods, isTaken }: Mail): boolean => goods.length > 0 && !isTaken;

/** Rewards that come while the player may be away, with a word about what they are for. */
export function sendRewards(turn: Turn, rewards: readonly Goods[], title: string, text: string): void {
    const goods = together(rewards);
    if (goods.length) sendMail(turn, title, text, goods);
}

/** Goods join those of the same title that nobody has looked at yet: whoever was away for weeks finds one mail of each kind. */
export function sendMail(turn: Turn, title: string, text: string, goods: Goods[] = []): void {
    const { role, ref, now, state } = turn;
    if (role.script) return;
    const { mails } = turn.roleNow;
    const same = mails.filter((mail) => goods.length && mail.title === title && !mail.isRead && waits(mail));
    const [first] = same;
    const since = first && (first.since ?? first.sentAt);
    const mail: Mail = {
        id: first?.id ?? ++role.lastMail,
        title,
        text: since === undefined ? text : `${text}\n${dateOf(state, since)}以来没取的，也都在里面。`,
        goods: together([...same, { goods }].flatMap((one) => one.goods)),
        sentAt: now,
        since,
        isRead: false,
        isTaken: false,
    };
    // The oldest make room, but never one that the player hasn't read, or in which something waits.
    const old = mails.filter((one) => !same.includes(one));
    const over = old.length + 1 - ref.RefMgrgameConfig.getRef('key', 'mailMaxNum').value;
    const gone = new Set(over > 0 ? old.filter((one) => one.isRead && !waits(one)).slice(0, over) : []);
    role.mails = [...old.filter((one) => !gone.has(one)), mail];
    turn.push('CmdMailBroMsg', { cmdMailView: viewOf(mail) });
}

export const mailsOf = ({ roleNow }: Turn): CmdMailView[] => roleNow.mails.map(viewOf);

const viewOf = (mail: Mail): CmdMailView => ({
    id: mail.id,
    title: mail.title,
    content: JSON.stringify({ text: mail.text, goods: mail.goods } satisfies MailContent),
    mailType: SYSTEM,
    state: Number(mail.isRead),
    sendTime: Math.floor(mail.sentAt / 1000),
    takeReward: mail.isTaken,
    hasReward: mail.goods.length > 0,
});

const mailOf = ({ role }: Turn, id: number): Mail => role.mails.find((mail) => mail.id === id) ?? refuse('notFound');

export function readMail(turn: Turn, id: number): CmdMail {
    const mail = mailOf(turn, id);
    mail.isRead = true;
    return { cmdMailView: viewOf(mail) };
}

/** Takes what lies in a mail. What the player can't hold stays there. */
export function takeMail(turn: Turn, id: number): { cmdMail: CmdMail; tlCmdGoods: CmdGoods[] } {
    const mail = mailOf(turn, id);
    if (!mail.goods.length) refuse('noRewardYet');
    if (mail.isTaken) refuse('alreadyTaken');
    const tlCmdGoods = empty(turn, [mail]);
    return { cmdMail: { cmdMailView: viewOf(mail) }, tlCmdGoods };
}

export function takeAllMails(turn: Turn): CmdGoods[] {
    const full = turn.roleNow.mails.filter(waits);
    if (!full.length) refuse('noRewardYet');
    return empty(
        turn,
        full.map(({ id }) => mailOf(turn, id)),
    );
}

/** Refuses when the player can hold nothing of it. */
function empty(turn: Turn, mails: readonly Mail[]): CmdGoods[] {
    const all = mails.flatMap((mail) => {
        const { given, left } = grantWhatFits(turn, mail.goods);
        mail.isRead = true;
        if (left.length) mail.goods = left;
        else mail.isTaken = true;
        return given;
    });
    if (!all.length) refuse('tooMany');
    return summedUp(all);
}

/** Throws away what was read and holds nothing, and returns the ids. */
export function deleteMails({ role, roleNow }: Turn): number[] {
    const done = roleNow.mails.filter((mail) => mail.isRead && !waits(mail));
    if (done.length) role.mails = roleNow.mails.filter((mail) => !done.includes(mail));
    return done.map(({ id }) => id);
}

export const remindOfMails = (turn: Turn): void =>
    remind(turn, CmdRemindType.mail, turn.roleNow.mails.filter((mail) => !mail.isRead || waits(mail)).length);
