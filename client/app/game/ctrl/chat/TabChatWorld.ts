/*
 * Supplies the world's channel and layout to the shared chat tab, and the proxy that the chat
 * window lists in its `TABS`.
 */
import { CmdEnumChatType } from '#app/generated/netProto/CmdInterface';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { TabChatBase } from './TabChatBase';

/** What is said to everybody. */
export class TabChatWorld extends TabChatBase.of('ui://聊天/组件_聊天_世界') {
    static override readonly __cname = 'TabChatWorld';
    protected readonly channel = CmdEnumChatType.ChatType_World;
}

export const ProxyTabChatWorld = GameTabProxy.of('ProxyTabChatWorld', TabChatWorld);
