/** Plays one piece of music at a time, and effects over it. On a machine without audio nothing sounds and nothing fails. */
export class Sound {
    readonly #context: AudioContext | undefined = globalThis.AudioContext && new AudioContext();
    readonly #music = this.#context?.createGain();
    readonly #effects = this.#context?.createGain();
    readonly #sounding = new Set<AudioBufferSourceNode>();
    #track?: AudioBufferSourceNode;
    #paused = false;

    constructor() {
        if (!this.#context) return;
        this.#music!.connect(this.#context.destination);
        this.#effects!.connect(this.#context.destination);
        // A browser keeps silent until the player has touched the page, and a phone falls silent for a call: each touch
        // asks again. A finger's "pointerdown" doesn't count as a touch there, its "pointerup" does.
        for (const type of ['pointerup', 'keydown']) window.addEventListener(type, this.#settle, true);
        document.addEventListener('visibilitychange', this.#settle);
    }

    /** Reads a sound file. */
    async toClip(file: Response): Promise<AudioBuffer | undefined> {
        return this.#context?.decodeAudioData(await file.arrayBuffer());
    }

    /** Replaces the music. Asked for before the first touch, it begins with that. */
    playMusic(clip: AudioBuffer, loop = true): void {
        this.stopMusic();
        this.#track = this.#play(clip, this.#music!, loop);
    }

    stopMusic(): void {
        this.#track?.stop();
        this.#track = undefined;
    }

    playEffect(clip: AudioBuffer): void {
        // Effects of a silent time would all sound at once when it ends.
        if (this.#context!.state !== 'running') return;
        const source = this.#play(clip, this.#effects!, false);
        this.#sounding.add(source);
        source.onended = () => this.#sounding.delete(source);
    }

    stopEffects(): void {
        for (const source of this.#sounding) source.stop();
    }

    /** Stops music and effects where they are, until `resume`. */
    pause(): void {
        this.#paused = true;
        this.#settle();
    }

    resume(): void {
        this.#paused = false;
        this.#settle();
    }

    /** Volumes go from 0 to 1. */
    setMusicVolume(volume: number): void {
        if (this.#music) this.#music.gain.value = volume;
    }

    setEffectVolume(volume: number): void {
        if (this.#effects) this.#effects.gain.value = volume;
    }

    #play(clip: AudioBuffer, channel: GainNode, loop: boolean): AudioBufferSourceNode {
        const source = this.#context!.createBufferSource();
        source.buffer = clip;
        source.loop = loop;
        source.connect(channel);
        source.start();
        return source;
    }

    readonly #settle = (): void => {
        if (!this.#context) return;
        void (this.#paused || document.hidden ? this.#context.suspend() : this.#context.resume());
    };
}

/** The page's sound. */
export const sound = new Sound();
