import type { CmdBandit, CmdBanditHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';

/** The player's own heroes in a rally. */
export const ownHeroes = ({ tlCmdBanditHero }: CmdBandit): CmdBanditHero[] =>
    tlCmdBanditHero.filter(({ roleId }) => roleId === DI.CacheMgr.getCmdRole()!.id);

/** What the panels of a rally are opened with. */
export interface RallyParams {
    cmdBandit: CmdBandit;
    /** All rallies of the force by level, as they are at any moment: the screen below keeps them. */
    rallies: ReadonlyMap<number, CmdBandit>;
    /** Whether the player has a place for another box. */
    hasRoom: () => boolean;
}
