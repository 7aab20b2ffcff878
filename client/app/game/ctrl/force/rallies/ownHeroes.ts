import type { CmdBandit, CmdBanditHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';

/** The player's own heroes in a rally. */
export const ownHeroes = ({ tlCmdBanditHero }: CmdBandit): CmdBanditHero[] =>
    tlCmdBanditHero.filter(({ roleId }) => roleId === DI.CacheMgr.getCmdRole()!.id);

/** What the panels of a rally are opened with. */
export interface RallyParams {
    cmdBandit: CmdBandit;
    /** The player's heroes who are in other rallies. */
    others: readonly number[];
    /** He has a place for another box. */
    hasRoom: boolean;
}
