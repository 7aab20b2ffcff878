/*
 * Offers music and sounds as two entries of one shape, so that code using them can treat both
 * alike. Nothing is stored here: reading a property asks `CtrlAudio`, and assigning to one hands
 * the value straight on to it.
 */
import { DI } from '#app/controller/DI';
import { ModelBehavior } from '#app/game/ModelBehavior';

/** Music or sounds: whether the player wants them, and how loud. */
export interface SoundSetting {
    readonly title: string;
    isOpen: boolean;
    /** 0 to 100. */
    volume: number;
}

/** The player's settings. The device keeps them. */
export class ModelSetting extends ModelBehavior {
    static override readonly __cname = 'ModelSetting';

    /**
     * Pass these objects on as they are. A spread copy would hold the values of that moment, and
     * assignments to it would never reach `CtrlAudio`.
     */
    readonly sounds: readonly SoundSetting[] = [
        {
            title: '音乐',
            get isOpen() {
                return DI.CtrlMgr.CtrlAudio.isMusicOpen();
            },
            set isOpen(isOpen) {
                DI.CtrlMgr.CtrlAudio.switchMusic(isOpen);
            },
            get volume() {
                return DI.CtrlMgr.CtrlAudio.getMusicVolumeLocal();
            },
            set volume(volume) {
                DI.CtrlMgr.CtrlAudio.saveMusicVolume(volume);
            },
        },
        {
            title: '音效',
            // The controller is looked up at each access, so it needn't exist yet when this model
            // is built.
            get isOpen() {
                return DI.CtrlMgr.CtrlAudio.isSoundOpen();
            },
            set isOpen(isOpen) {
                DI.CtrlMgr.CtrlAudio.switchSound(isOpen);
            },
            get volume() {
                return DI.CtrlMgr.CtrlAudio.getSoundVolumeLocal();
            },
            set volume(volume) {
                DI.CtrlMgr.CtrlAudio.saveSoundVolume(volume);
            },
        },
    ];
}
