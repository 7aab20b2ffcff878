/*
 * Answers the mailbox requests by calling the player's mail functions, and wraps what they return
 * in the fields the client reads.
 */
import { deleteMails, mailsOf, readMail, takeAllMails, takeMail } from '../player/mail';
import type { Family } from '.';

export const mail: Family = {
    MailList: (turn) => ({ tlCmdMailView: mailsOf(turn) }),
    MailRead: (turn, { id }) => ({ cmdMail: readMail(turn, id) }),
    MailTakeReward: (turn, { id }) => takeMail(turn, id),
    MailTakeRewardAll: (turn) => ({ tlCmdGoods: takeAllMails(turn) }),
    MailDelete: (turn) => ({ id: deleteMails(turn) }),
};
