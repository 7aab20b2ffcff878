/*
 * Gives the shared chat tab the layout and channel of the faction; `TabChatBase` fetches, draws
 * and scrolls the messages by that `channel`.
 */
import { CmdEnumChatType } from '#app/generated/netProto/CmdInterface';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { TabChatBase } from './TabChatBase';

/** What members of the force say to each other. */
export class TabChatForce extends TabChatBase.of('ui://聊天/组件_聊天_阵营') {
    static override readonly __cname = 'TabChatForce';
    protected readonly channel = CmdEnumChatType.ChatType_Force;
}

export const ProxyTabChatForce = GameTabProxy.of('ProxyTabChatForce', TabChatForce);
