/*
 * Binds the shared chat tab to the system's channel and layout; while it is open, the chat window
 * shows no input field.
 */
import { CmdEnumChatType } from '#app/generated/netProto/CmdInterface';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { TabChatBase } from './TabChatBase';

/** What everybody should know. */
export class TabChatSystem extends TabChatBase.of('ui://聊天/组件_聊天_系统') {
    static override readonly __cname = 'TabChatSystem';
    protected readonly channel = CmdEnumChatType.ChatType_System;
}

export const ProxyTabChatSystem = GameTabProxy.of('ProxyTabChatSystem', TabChatSystem);
