/*
 * Ranks the members by losses: _type 3 is asked for and tlCmdRankDie is read, while fetching and
 * drawing are inherited.
 */
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { TabForceMemberBase } from './TabForceMemberBase';

/** Those who have lost most. */
export class TabForceMemberLost extends TabForceMemberBase.of('ui://阵营/组件_阵营_阵营成员_战损') {
    static override readonly __cname = 'TabForceMemberLost';
    protected readonly _type = 3;
    protected readonly _list = 'tlCmdRankDie';
}

export const ProxyTabForceMemberLost = GameTabProxy.of('ForceMemberLost', TabForceMemberLost);
