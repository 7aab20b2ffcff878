import { current, isDraft } from 'immer';
import { CmdEnumChatContentType, CmdEnumChatType } from '#app/generated/netProto/CmdInterface';
import { emojiIn, KEPT } from '#app/game/model/chat/chatRules';
import { isBlank } from '#app/utils/textRules';
import type { CmdChatContent } from '#protobuf/messages';
import { refuse } from '../Refusal';
import type { Role } from '../state';
import type { Turn } from '../Turn';

const { ChatType_Force, ChatType_System, ChatType_World } = CmdEnumChatType;
const { ChatContentType_Emoji, ChatContentType_System, ChatContentType_Text } = CmdEnumChatContentType;

/** Something that was said. */
export interface Said {
    id: number;
    text: string;
    kind: CmdEnumChatContentType;
    time: number;
    /** Who has said it; 0: the game itself. */
    roleId: number;
}

/** What was said lately, by channel, and the number of the last words. */
export interface Chat {
    last: number;
    channels: Record<string, Said[]>;
}

export const newChat = (): Chat => ({ last: 0, channels: {} });

/** The limit of messages holds for so long. */
const SHORTLY = 5000;

/** Members of a force have a channel of their own. */
const nameOf = (type: CmdEnumChatType, force: number): string =>
    type === ChatType_Force ? `force ${force}` : CmdEnumChatType[type]!;

export function saidIn({ state }: Turn, type: CmdEnumChatType, force = 0): readonly Said[] {
    const all = state.world.chat.channels[nameOf(type, force)] ?? [];
    return (isDraft(all) ? current(all) : all).slice(-KEPT);
}

/** What the player can read in a channel, the oldest first. */
export const readChat = (turn: Turn, type: CmdEnumChatType, number: number): CmdChatContent[] =>
    saidIn(turn, type, turn.role.CmdRole.force)
        .slice(-Math.min(Math.max(number, 1), KEPT))
        .map((said) => written(turn, type, said));

/** Whoever's turn it is says something: all who may read it hear it. */
export function say(turn: Turn, type: CmdEnumChatType, text: string, more: Partial<Pick<Said, 'kind'>> = {}): void {
    const { state, roleId, now, present } = turn;
    const { chat } = state.world;
    const force = state.roles[roleId]?.CmdRole.force ?? 0;
    const before = saidIn(turn, type, force);
    // What people whom nobody plays have said a while ago is heard now.
    const time = Math.max(now, before.at(-1)?.time ?? 0);
    const said: Said = { id: ++chat.last, text, kind: ChatContentType_Text, time, roleId, ...more };
    const all = (chat.channels[nameOf(type, force)] ??= []);
    all.push(said);
    // Not with each message: the world's file would have all the others again.
    if (all.length > 2 * KEPT) all.splice(0, KEPT);
    const cmdChatContent = written(turn, type, said);
    if (type !== ChatType_Force) return turn.push('CmdChatContentBroMsg', { cmdChatContent }, 0);
    for (const id of present) {
        if (turn.before.roles[id]?.CmdRole.force === force) turn.push('CmdChatContentBroMsg', { cmdChatContent }, id);
    }
}

/** Tells all players what everybody should know. */
export const proclaim = (turn: Turn, text: string): void =>
    say(turn.as(0), ChatType_System, text, { kind: ChatContentType_System });

function written({ state }: Turn, cmdEnumChatType: CmdEnumChatType, said: Said): CmdChatContent {
    const sender = state.roles[said.roleId];
    return {
        id: said.id,
        cmdEnumChatType,
        cmdEnumChatContentType: said.kind,
        content: new TextEncoder().encode(said.text),
        time: said.time,
        ...(sender && { cmdChatRoleInfo: senderOf(sender) }),
    };
}

const senderOf = ({ CmdRole }: Role): NonNullable<CmdChatContent['cmdChatRoleInfo']> => ({
    id: CmdRole.id,
    name: CmdRole.name,
    avatar: CmdRole.avatar,
    sex: CmdRole.sex,
    forceId: CmdRole.force,
    officerId: CmdRole.nobility ? [CmdRole.nobility] : [],
});

/** A player says something himself. */
export function sayAsPlayer(turn: Turn, type: CmdEnumChatType, kind: CmdEnumChatContentType, text: string): void {
    const { ref, roleId, role, now } = turn;
    const valueOf = (key: 'chatContentLimit' | 'chatSendLimit' | 'chatSameSendLimit'): number =>
        ref.RefMgrgameConfig.getRef('key', key).value;
    if (type !== ChatType_World && type !== ChatType_Force) refuse('channelClosed');
    if (isBlank(text)) refuse('chatEmpty');
    const isEmoji = kind === ChatContentType_Emoji && !!ref.RefMgremoji.getRef('id', emojiIn(text));
    if (!isEmoji && kind !== ChatContentType_Text) refuse('notFound');
    if (Array.from(text).length > valueOf('chatContentLimit')) refuse('chatTooLong', valueOf('chatContentLimit'));

    const own = [ChatType_World, ChatType_Force]
        .flatMap((one) => saidIn(turn, one, role.CmdRole.force))
        .filter((said) => said.roleId === roleId)
        .toSorted((a, b) => a.id - b.id);
    if (own.filter(({ time }) => now - time < SHORTLY).length >= valueOf('chatSendLimit')) refuse('chatTooOften');
    const same = own.slice(-valueOf('chatSameSendLimit')).filter((said) => said.text === text);
    if (same.length >= valueOf('chatSameSendLimit')) refuse('chatRepeated');
    say(turn, type, text, { kind });
}
