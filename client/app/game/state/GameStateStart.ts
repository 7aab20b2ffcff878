/*
 * Goes straight on to the login, unless this is a development build and `comeBack` returns true.
 */
import { comeBack } from '#app/comeBack';
import { DI } from '#app/controller/DI';
import { GameState } from '../GameState';

/** The program is up. */
export class GameStateStart extends GameState {
    static override readonly __cname = 'GameStateStart';

    override enter(): void {
        if (import.meta.env.DEV && comeBack()) return;
        DI.GameStateMgr.switchToLogin();
    }
}
