/*
 * Tells the client the server's time and runs GM commands, which need a session with the gm mark
 * and a role.
 */
import type { Family } from '.';
import { runGm } from '../gm';
import { refuse } from '../Refusal';

export const system: Family = {
    SystemSyncTime: (turn) => ({ serverTime: turn.now }),

    SystemGm(turn, { cmd }) {
        if (!turn.session?.gm || !turn.role) refuse('noRight');
        runGm(turn, cmd);
    },
};
