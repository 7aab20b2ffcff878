import { EngineMain } from '#engine/EngineMain';
import { ResourceMgr } from '#engine/ResourceMgr';
import type { Sounds } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import { resources } from '#platform/assets/Resources';
import { sound } from '#platform/sound/Sound';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { CtrlBehavior } from '#app/game/CtrlBehavior';

const MAIN_CITY = 1;
const MAIN_WORLD = 2;
/** A second of sound takes 350 kB. */
const EFFECTS_KEPT = 24;
/** From this chapter on the city has a music that is less lonely. */
const CITY_HAS_GROWN = 8;

declare module '#framework/FW' {
    interface Sounds extends Record<RefRows['audio']['key'], unknown> {}
}

/** Music and sounds, as loud as the player wants them. Volumes go from 0 to 100. */
export class CtrlAudio extends CtrlBehavior {
    static override readonly __cname = 'CtrlAudio';
    /** Whose music belongs to the scene the player is in, for when a battle ends. */
    static sceneType = MAIN_CITY;
    static readonly musicSwitchKey = 'musicSwitch';
    static readonly soundSwitchKey = 'soundEffectSwitch';
    static readonly musicVolumeKey = 'musicVolume';
    static readonly soundVolumeKey = 'soundVolume';

    /** The files of effects in memory, the one heard last at the end. */
    private readonly heard = new Set<string>();
    /** Counts how often the music has changed. */
    private changes = 0;

    /** Replaces the music that plays. */
    playMusic(key: keyof Sounds, loop = true): void {
        if (!this.isMusicOpen()) return;
        this.stopMusic();
        const path = this.pathOf(key);
        if (path) void this.startMusic(path, loop);
    }

    /** On a slow line the player sees first and hears later. */
    private async startMusic(path: string, loop: boolean): Promise<void> {
        const { changes } = this;
        await resources.rest();
        const address = await resources.address(ResourceMgr.handlePath(path), 'sound');
        if (changes === this.changes) sound.playMusic(address, loop);
    }

    stopMusic(): void {
        this.changes++;
        sound.stopMusic();
    }

    playSound(key: keyof Sounds): void {
        const path = this.isSoundOpen() && this.pathOf(key);
        if (!path) return;
        void ResourceMgr.load(path, (clip) => clip && sound.playEffect(clip), undefined, 'sound');
        this.heard.delete(path);
        this.heard.add(path);
        if (this.heard.size <= EFFECTS_KEPT) return;
        const [oldest] = this.heard;
        this.heard.delete(oldest!);
        ResourceMgr.release(oldest!);
    }

    /** Nothing before the tables have arrived. */
    private pathOf(key: keyof Sounds): string | undefined {
        const row: RefRows['audio'] | undefined = DI.Ref.RefMgraudio.getRef('key', key);
        return row?.path;
    }

    stopAllEffect(): void {
        sound.stopEffects();
    }
    pauseAll(): void {
        sound.pause();
    }
    resumeAll(): void {
        sound.resume();
    }
    resumeMusic(): void {
        sound.resume();
    }

    playLoginBgm(): void {
        this.playMusic('bgm_login');
    }
    playMainCityBgm(): void {
        CtrlAudio.sceneType = MAIN_CITY;
        const hasGrown = DI.ModelMgr.ModelChapterTask.curPieceId >= CITY_HAS_GROWN;
        this.playMusic(hasGrown ? 'bgm_citylate' : 'bgm_cityearly');
    }
    playMainWorldBgm(): void {
        CtrlAudio.sceneType = MAIN_WORLD;
        this.playMusic('bgm_world');
    }
    /** What belongs to the scene below, once a battle over it has closed. */
    playSceneBgm(): void {
        if (UIMgr.instance.getProxyByName('BattlePVE')?.isLoad) this.playPveBattleBgm();
        else if (CtrlAudio.sceneType === MAIN_WORLD) this.playMainWorldBgm();
        else this.playMainCityBgm();
    }
    playBattleBgm(): void {
        this.playMusic('bgm_battle');
    }
    playWorldBattleBgm(): void {
        this.playMusic('bgm_worldbattle');
    }
    playPveBattleBgm(): void {
        this.playMusic('bgm_pvebattle');
    }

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

    // ---- what the player sets

    switchMusic(isOpen: boolean): void {
        EngineMain.saveLocalStorage(CtrlAudio.musicSwitchKey, isOpen);
        this.setMusicVolume(isOpen ? this.getMusicVolumeLocal() : 0);
        if (isOpen) this.playSceneBgm();
        else this.stopMusic();
    }
    switchSound(isOpen: boolean): void {
        EngineMain.saveLocalStorage(CtrlAudio.soundSwitchKey, isOpen);
        this.setSoundVolume(isOpen ? this.getSoundVolumeLocal() : 0);
    }
    saveMusicVolume(value: number): void {
        EngineMain.saveLocalStorage(CtrlAudio.musicVolumeKey, value);
        if (this.isMusicOpen()) this.setMusicVolume(value);
    }
    saveSoundVolume(value: number): void {
        EngineMain.saveLocalStorage(CtrlAudio.soundVolumeKey, value);
        if (this.isSoundOpen()) this.setSoundVolume(value);
    }

    checkVolume(value: number): number {
        return Math.min(100, Math.max(0, value || 0));
    }
}
