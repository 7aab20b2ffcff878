/*
 * Shows a video as the texture of a sprite stretched over the object's rectangle. Each `play`
 * makes a new element and keeps it in `video`, which also marks the current run: late events of a
 * replaced or stopped element find another value there and do nothing.
 */
import { Sprite, Texture } from 'pixi.js';
import { call, type Owner } from '../ui/events';
import { Obj } from '../ui/Obj';
import { Stage } from './Stage';

/** Plays a video in its rectangle. Where the video can't play, it ends at once. */
export class Film extends Obj {
    declare node: Sprite;
    src = '';
    muted = false;
    private video: HTMLVideoElement | undefined;

    constructor() {
        super(new Sprite(Texture.EMPTY));
    }

    play(onEnd?: () => void, caller?: Owner): void {
        this.stop();
        const end = (): void => {
            // An error and a refused `play()` can both arrive for one video; the first clears
            // `video` through `stop`, so `onEnd` isn't called twice.
            if (this.video !== video) return;
            this.stop();
            if (onEnd) call({ fn: onEnd, caller }, undefined);
        };
        const video = typeof document === 'undefined' ? undefined : document.createElement('video');
        this.video = video;
        if (!video) return void queueMicrotask(end);
        video.src = this.src;
        video.muted = this.muted;
        video.playsInline = true;
        video.addEventListener('playing', () => this.show(video), { once: true });
        video.addEventListener('ended', end);
        video.addEventListener('error', end);
        video.play().catch(end);
    }

    private show(video: HTMLVideoElement): void {
        if (this.video !== video) return;
        this.node.texture = Texture.from(video);
        // New video frames change pixels but no object, so the stage wouldn't notice them by
        // itself.
        this.node.texture.source.on('update', () => Stage.current.redraw());
        this.place();
    }

    protected override place(): void {
        super.place();
        const { width, height } = this.node.texture;
        // A video 1280 wide in a width of 640 gets 0.5, times the object's own scale.
        this.node.scale.set((this._width / (width || 1)) * this._scaleX, (this._height / (height || 1)) * this._scaleY);
    }

    /** Doesn't call `onEnd`. */
    stop(): void {
        this.video?.pause();
        this.video = undefined;
        const { texture } = this.node;
        this.node.texture = Texture.EMPTY;
        if (texture !== Texture.EMPTY) texture.destroy(true);
    }

    override dispose(): void {
        this.stop();
    }
}
