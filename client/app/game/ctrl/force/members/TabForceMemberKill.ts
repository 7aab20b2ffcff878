/*
 * Ranks the members by kills: _type 2 is asked for and tlCmdRankKill is read, while fetching and
 * drawing are inherited.
 */
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { TabForceMemberBase } from './TabForceMemberBase';

/** Those who have beaten most. */
export class TabForceMemberKill extends TabForceMemberBase.of('ui://阵营/组件_阵营_阵营成员_杀敌') {
    static override readonly __cname = 'TabForceMemberKill';
    protected readonly _type = 2;
    protected readonly _list = 'tlCmdRankKill';
}

export const ProxyTabForceMemberKill = GameTabProxy.of('ForceMemberKill', TabForceMemberKill);
