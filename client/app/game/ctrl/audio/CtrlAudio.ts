import { EngineMain } from '#engine/EngineMain';
import { ResourceMgr } from '#engine/ResourceMgr';
import type { Sounds } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import { resources } from '#platform/assets/Resources';
import { sound } from '#platform/sound/Sound';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { TimeUtil } from '#app/utils/TimeUtil';
import { followNews } from './newsSounds';

const MAIN_CITY = 1;
const MAIN_WORLD = 2;
/** A second of sound takes 350 kB. */
const EFFECTS_KEPT = 24;
/** Milliseconds by which the file of a sound may come late: a player's success is still one, but a shot has been fired. */
const LATEST: Record<RefRows['audio']['kind'], number> = { music: 0, tune: 5000, news: 5000, tap: 150, blow: 150 };
/** What is told within so many milliseconds belongs together: the first of it is heard. */
const AT_ONCE = 200;
/** No two blows sound quite alike: by so much each may be faster or slower. */
const VARIES = 0.05;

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
    /** The files of effects that are still on their way. */
    private readonly awaited = new Set<string>();
    /** Counts the effects, blows left out. */
    private count = 0;
    /** When the player was told something. */
    private newsTime = 0;
    /** The file of the music that plays, or will as soon as it is there. */
    private music: string | undefined;
    /** Counts how often the music has changed. */
    private changes = 0;

    constructor() {
        super();
        followNews(this);
    }

    /** Replaces the music that plays. */
    playMusic(key: keyof Sounds, loop = true): void {
        const path = this.isMusicOpen() && this.rowOf(key)?.path;
        if (!path || path === this.music) return;
        this.stopMusic();
        this.music = path;
        void this.startMusic(path, loop);
    }

    /** On a slow line the player sees first and hears later, unless the music was fetched ahead. */
    private async startMusic(path: string, loop: boolean): Promise<void> {
        const { changes } = this;
        const file = ResourceMgr.handlePath(path);
        if (!resources.isFetched(file, 'sound')) await resources.rest();
        const address = await resources.address(file, 'sound');
        if (changes === this.changes) sound.playMusic(address, loop);
    }

    stopMusic(): void {
        this.changes++;
        this.music = undefined;
        sound.stopMusic();
    }

    /** Plays it once, unless its file comes when its moment is over. */
    playSound(key: keyof Sounds): void {
        const row = this.isSoundOpen() ? this.rowOf(key) : undefined;
        if (!row) return;
        const { path, kind } = row;
        if (kind !== 'blow') this.count++;
        if (kind === 'news' || kind === 'tune') this.newsTime = TimeUtil.LocalNow();
        // What is asked for again while its file is still on its way sounds once.
        if (this.awaited.has(path)) return;
        this.awaited.add(path);
        const asked = TimeUtil.LocalNow();
        const play = (clip: AudioBuffer | undefined): void => {
            this.awaited.delete(path);
            if (!clip || TimeUtil.LocalNow() - asked > LATEST[kind]) return;
            const speed = kind === 'blow' ? 1 + VARIES * (2 * Math.random() - 1) : 1;
            sound.playEffect(clip, { speed, isTune: kind === 'tune' });
        };
        void ResourceMgr.load(path, play, undefined, 'sound');
        this.keep(path);
    }

    /** Has them at hand for when they are wanted. */
    prepare(keys: Iterable<keyof Sounds>): void {
        if (!this.isSoundOpen()) return;
        for (const key of keys) {
            const path = this.rowOf(key)?.path;
            if (!path) continue;
            void ResourceMgr.load(path, undefined, undefined, 'sound');
            this.keep(path);
        }
    }

    private keep(path: string): void {
        this.heard.delete(path);
        this.heard.add(path);
        if (this.heard.size <= EFFECTS_KEPT) return;
        const [oldest] = this.heard;
        this.heard.delete(oldest!);
        ResourceMgr.release(oldest!);
    }

    /** The click of a button, unless the tap makes a sound of its own. */
    playTap(key: keyof Sounds): void {
        const { count } = this;
        queueMicrotask(() => {
            if (count === this.count) this.playSound(key);
        });
    }

    /**
     * Tells how something has come out, unless another sound does so already. "none": nothing shall be heard of it. `asked`: when
     * it was to be told; a window takes a while to open.
     */
    tell(key: keyof Sounds | 'none' | undefined, asked = TimeUtil.LocalNow()): void {
        if (!key || asked - this.newsTime < AT_ONCE) return;
        if (key === 'none') this.newsTime = asked;
        else this.playSound(key);
    }

    /** Nothing before the tables have arrived. */
    private rowOf(key: keyof Sounds): RefRows['audio'] | undefined {
        return DI.Ref.RefMgraudio.getRef('key', key);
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
        this.playMusic(DI.ModelMgr.ModelChapterTask.isEarlyBgm() ? 'bgm_cityearly' : 'bgm_citylate');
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
