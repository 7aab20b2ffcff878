/** Plays one piece of music at a time, and effects over it. On a machine without audio nothing sounds and nothing fails. */
export class Sound {
    readonly #context: AudioContext | undefined = globalThis.AudioContext && new AudioContext();
    readonly #music = this.#context?.createGain();
    readonly #effects = this.#context?.createGain();
    readonly #sounding = new Set<AudioBufferSourceNode>();
    /** Plays music as it arrives: a whole piece would take 25 MB. */
    readonly #player = this.#context && new Audio();
    #hasMusic = false;
    #paused = false;

    constructor() {
        if (!this.#context) return;
        this.#player!.addEventListener('ended', () => this.stopMusic());
        this.#context.createMediaElementSource(this.#player!).connect(this.#music!);
        this.#music!.connect(this.#context.destination);
        this.#effects!.connect(this.#context.destination);
        // A browser keeps silent until the player has touched the page, and a phone falls silent for a call: each touch
        // asks again. A finger's "pointerdown" doesn't count as a touch there, its "pointerup" does.
        for (const type of ['pointerup', 'keydown']) window.addEventListener(type, this.#settle, true);
        document.addEventListener('visibilitychange', this.#settle);
    }

    /** Reads the file of an effect. */
    async toClip(file: Response): Promise<AudioBuffer | undefined> {
        return this.#context?.decodeAudioData(await file.arrayBuffer());
    }

    /** Replaces the music by that of a file. Asked for before the first touch, it begins with that. */
    playMusic(address: string, loop = true): void {
        if (!this.#player) return;
        this.#player.src = address;
        this.#player.loop = loop;
        this.#hasMusic = true;
        this.#settle();
    }

    stopMusic(): void {
        if (!this.#hasMusic) return;
        this.#hasMusic = false;
        // Lets go of the file, and of what has yet to arrive of it.
        this.#player!.removeAttribute('src');
        this.#player!.load();
    }

    playEffect(clip: AudioBuffer): void {
        // Effects of a silent time would all sound at once when it ends.
        if (this.#context!.state !== 'running') return;
        const source = this.#context!.createBufferSource();
        source.buffer = clip;
        source.connect(this.#effects!);
        source.start();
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

    readonly #settle = (): void => {
        if (!this.#context) return;
        const isSilent = this.#paused || document.hidden;
        void (isSilent ? this.#context.suspend() : this.#context.resume());
        if (isSilent) this.#player!.pause();
        // Refused before the first touch, and where there is no such file.
        else if (this.#hasMusic && this.#player!.paused) this.#player!.play().catch(() => {});
    };
}

/** The page's sound. */
export const sound = new Sound();
