import { host } from '#platform/host/host';
import { storage } from '#platform/storage/Storage';
import { Frame, type FramePart } from '#platform/ui/Frame';
import { Picture } from '#platform/ui/Picture';
import { ResourceMgr } from './ResourceMgr';

type Fps = 30 | 60;

const FPS_KEY = 'fpsFrameRate';
const isNative = !!host.shell;
const isMiniGameWeiXin = !!host.miniGame;

/** Tells the program where it runs, and keeps the device's own settings. */
export const EngineMain = {
    isNative,
    isMiniGameWeiXin,
    isBrowser: !isNative && !isMiniGameWeiXin,
    isIOS: host.system === 'ios',
    isAndroid: host.system === 'android',
    isMobile: host.isMobile,
    /** The device in its own words. */
    sDeviceInfo: host.device,

    /** The screen has a notch or rounded corners. */
    isFullPhone: false,
    /** How much room the notch takes, in pixels of the design. */
    liuhaiHeight: 0,

    fpsFrameRate: 60 as Fps,
    fpsFrameRateMax: 60 as Fps,

    isNeedLiuHaiAdjust(): boolean {
        return this.isFullPhone;
    },

    readLocalStorage<Default extends string | undefined = undefined>(key: string, def?: Default): string | Default {
        return storage.read(key) ?? (def as Default);
    },

    saveLocalStorage(key: string, value: string | number | boolean): void {
        storage.write(key, String(value));
    },

    /** The frame rate that the player chose. */
    getFPSFrameRate(): Fps {
        const stored = Number(this.readLocalStorage(FPS_KEY) ?? this.fpsFrameRateMax);
        if (stored === 30 || stored === 60) this.fpsFrameRate = stored;
        else this.setFPSFrameRate(stored);
        return this.fpsFrameRate;
    },

    /** Keeps the choice; anything but 30 counts as 60. */
    setFPSFrameRate(fps: number): void {
        this.fpsFrameRate = fps === 30 ? 30 : 60;
        this.saveLocalStorage(FPS_KEY, this.fpsFrameRate);
    },

    /** A picture file as an object of the stage. It stays empty, and the callback uncalled, when the file can't be had. */
    async newGImage(path: string, callback?: (image: Picture) => void): Promise<Picture> {
        const texture = await ResourceMgr.load(path);
        return newImage(texture && Frame.of(texture), callback);
    },

    /** The same for one picture of an atlas file. */
    async newGImageFrameAtlas(
        frameName: string,
        atlasPath: string,
        callback?: (image: Picture) => void,
    ): Promise<Picture> {
        const frames = await this.loadFrames(atlasPath);
        return newImage(frames[frameName.replace(/\.[^.]*$/, '')], callback);
    },

    /** All pictures of an atlas file, by name; none when it can't be had. */
    async loadFrames(atlasPath: string): Promise<Readonly<Record<string, Frame>>> {
        const atlas = await ResourceMgr.load(atlasPath, undefined, undefined, 'atlas');
        if (!atlas) return {};
        const { picture: texture } = atlas;
        const key = texture ?? atlas.frames;
        let frames = atlasFrames.get(key);
        if (!frames) {
            const parts = Object.entries(atlas.frames as Record<string, FramePart>);
            frames = Object.fromEntries(parts.map(([name, part]) => [name, new Frame({ ...part, texture })]));
            atlasFrames.set(key, frames);
        }
        return frames;
    },
};

/** Cut once for each picture: it outlives the data that tells where they lie, and keeps all that was ever cut from it. */
const atlasFrames = new WeakMap<object, Readonly<Record<string, Frame>>>();

function newImage(frame: Frame | undefined, callback?: (image: Picture) => void): Picture {
    const image = new Picture();
    if (!frame) return image;
    image.frame = frame;
    image.setSize(frame.sourceWidth, frame.sourceHeight);
    callback?.(image);
    return image;
}
