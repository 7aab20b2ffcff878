/*
 * Reads a channel and speaks in it. sayAsPlayer comes before expectAnswer, so a message that it
 * refuses never waits for an answer.
 */
import { expectAnswer } from '../people/chatter';
import { readChat, sayAsPlayer } from '../player/chat';
import type { Family } from '.';

export const chat: Family = {
    ChatGetContent: (turn, { cmdEnumChatType, number }) => ({
        tlCmdChatContent: readChat(turn, cmdEnumChatType, number),
    }),

    ChatSendContent(turn, { cmdEnumChatType, cmdEnumChatContentType, content }) {
        sayAsPlayer(turn, cmdEnumChatType, cmdEnumChatContentType, content);
        expectAnswer(turn, cmdEnumChatType, content);
    },
};
