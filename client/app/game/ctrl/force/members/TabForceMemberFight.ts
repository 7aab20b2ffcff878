/*
 * Ranks the members by power: _type 1 is asked for and tlCmdRankPower is read, while fetching and
 * drawing are inherited.
 */
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { TabForceMemberBase } from './TabForceMemberBase';

/** The strongest members. */
export class TabForceMemberFight extends TabForceMemberBase.of('ui://阵营/组件_阵营_阵营成员_战力') {
    static override readonly __cname = 'TabForceMemberFight';
    protected readonly _type = 1;
    protected readonly _list = 'tlCmdRankPower';
}

export const ProxyTabForceMemberFight = GameTabProxy.of('ForceMemberFight', TabForceMemberFight);
