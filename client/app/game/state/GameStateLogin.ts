import { DI } from '#app/controller/DI';
import { GameState } from '../GameState';

/** The player logs in and chooses a server. */
export class GameStateLogin extends GameState {
    static override readonly __cname = 'GameStateLogin';

    override async enter(): Promise<void> {
        const { CtrlAudio, CtrlLogin } = DI.CtrlMgr;
        CtrlAudio.setMusicVolume(CtrlAudio.isMusicOpen() ? CtrlAudio.getMusicVolumeLocal() : 0);
        CtrlAudio.setSoundVolume(CtrlAudio.isSoundOpen() ? CtrlAudio.getSoundVolumeLocal() : 0);
        DI.submitCollect('start_open_login_view');
        await DI.Net.closeScoket();
        // Whoever comes back from the login itself finds a new one.
        CtrlLogin.login.unload(true);
        CtrlLogin.login.load();
    }
}
