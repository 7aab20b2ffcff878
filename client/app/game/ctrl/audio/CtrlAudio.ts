import { EngineMain } from '#engine/EngineMain';
import { sound } from '#platform/sound/Sound';
import { CtrlBehavior } from '../../CtrlBehavior';

/** Music and sounds, as loud as the player wants them. Volumes go from 0 to 100. */
export class CtrlAudio extends CtrlBehavior {
    static override readonly __cname = 'CtrlAudio';
    static readonly musicSwitchKey = 'musicSwitch';
    static readonly soundSwitchKey = 'soundEffectSwitch';
    static readonly musicVolumeKey = 'musicVolume';
    static readonly soundVolumeKey = 'soundVolume';

    isMusicOpen(): boolean {
        return EngineMain.readLocalStorage(CtrlAudio.musicSwitchKey) !== 'false';
    }
    isSoundOpen(): boolean {
        return EngineMain.readLocalStorage(CtrlAudio.soundSwitchKey) !== 'false';
    }

    getMusicVolumeLocal(): number {
        return this.checkVolume(Number(EngineMain.readLocalStorage(CtrlAudio.musicVolumeKey, '100')));
    }
    getSoundVolumeLocal(): number {
        return this.checkVolume(Number(EngineMain.readLocalStorage(CtrlAudio.soundVolumeKey, '100')));
    }

    setMusicVolume(value: number): void {
        sound.setMusicVolume(this.checkVolume(value) / 100);
    }
    setSoundVolume(value: number): void {
        sound.setEffectVolume(this.checkVolume(value) / 100);
    }

    checkVolume(value: number): number {
        return Math.min(100, Math.max(0, value || 0));
    }
}
