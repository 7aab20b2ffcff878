/** Seconds in which music comes and goes. */
const FADE = 0.3;
/** What is left of the music while a tune is played over it. */
const UNDER = 0.12;

interface Piece {
    address: string;
    loop: boolean;
}

interface EffectOptions {
    /** How much faster than recorded. */
    speed?: number;
    /** It is music itself: the piece that plays goes down meanwhile. */
    isTune?: boolean;
}

/**
 * Plays one piece of music at a time, and effects over it. A piece that was left goes on where it was when it comes again.
 * On a machine without audio nothing sounds and nothing fails.
 */
export class Sound {
    readonly #context: AudioContext | undefined = globalThis.AudioContext && new AudioContext();
    /** The music passes through these: as it comes and goes, below tunes, and as loud as it shall be. */
    readonly #coming = this.#context?.createGain();
    readonly #under = this.#context?.createGain();
    readonly #music = this.#context?.createGain();
    readonly #effects = this.#context?.createGain();
    /** Effects, each with a volume of its own. */
    readonly #sounding = new Map<AudioBufferSourceNode, GainNode>();
    readonly #tunes = new Set<AudioBufferSourceNode>();
    /** Plays music as it arrives: a whole piece would take 25 MB. */
    readonly #player = this.#context && new Audio();
    /** What shall play, and what does as long as the one before goes. */
    #wanted: Piece | undefined;
    #playing: Piece | undefined;
    #isGoing = false;
    /** By address, the seconds up to which a piece has been heard. */
    readonly #heard = new Map<string, number>();
    #paused = false;

    constructor() {
        if (!this.#context) return;
        this.#player!.addEventListener('ended', () => this.#end());
        this.#player!.addEventListener('loadedmetadata', () => this.#goOn());
        // On a slow line that is long after it was asked to.
        this.#player!.addEventListener('playing', () => !this.#isGoing && this.#slide(this.#coming!, 1));
        this.#context.createMediaElementSource(this.#player!).connect(this.#coming!);
        this.#coming!.connect(this.#under!);
        this.#under!.connect(this.#music!);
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

    // ---- music

    /** Replaces the music by that of a file. Asked for before the first touch, it begins with that. */
    playMusic(address: string, loop = true): void {
        this.#wanted = { address, loop };
        this.#change();
    }

    stopMusic(): void {
        this.#wanted = undefined;
        this.#change();
    }

    /** What plays goes first, unless nobody hears it. */
    #change(): void {
        if (!this.#player || this.#isGoing) return;
        if (this.#player.paused || this.#context!.state !== 'running') return this.#begin();
        this.#isGoing = true;
        this.#slide(this.#coming!, 0);
        setTimeout(() => {
            this.#isGoing = false;
            this.#begin();
        }, FADE * 1000);
    }

    #begin(): void {
        const player = this.#player!;
        if (this.#playing && player.readyState) this.#heard.set(this.#playing.address, player.currentTime);
        const had = this.#playing;
        this.#playing = this.#wanted;
        if (this.#playing) {
            player.src = this.#playing.address;
            player.loop = this.#playing.loop;
            this.#coming!.gain.value = 0;
        } else if (had) {
            // Lets go of the file, and of what has yet to arrive of it.
            player.removeAttribute('src');
            player.load();
        }
        this.#settle();
    }

    /** Only now the player knows how long the piece is. */
    #goOn(): void {
        const seconds = this.#playing && this.#heard.get(this.#playing.address);
        if (seconds) this.#player!.currentTime = seconds;
    }

    /** A piece that isn't played in a ring has come to its end. */
    #end(): void {
        this.#heard.delete(this.#playing!.address);
        this.#playing = this.#wanted = undefined;
    }

    /** Moves a volume there without a click. */
    #slide({ gain }: GainNode, value: number): void {
        const { currentTime } = this.#context!;
        gain.cancelScheduledValues(currentTime);
        gain.setValueAtTime(gain.value, currentTime);
        gain.linearRampToValueAtTime(value, currentTime + FADE);
    }

    // ---- effects

    playEffect(clip: AudioBuffer, { speed = 1, isTune = false }: EffectOptions = {}): void {
        // Effects of a silent time would all sound at once when it ends.
        if (this.#context!.state !== 'running') return;
        const source = this.#context!.createBufferSource();
        source.buffer = clip;
        source.playbackRate.value = speed;
        const volume = this.#context!.createGain();
        source.connect(volume);
        volume.connect(this.#effects!);
        source.start();
        this.#sounding.set(source, volume);
        if (isTune) this.#tunes.add(source);
        if (isTune) this.#slide(this.#under!, UNDER);
        source.onended = () => {
            this.#sounding.delete(source);
            if (this.#tunes.delete(source) && !this.#tunes.size) this.#slide(this.#under!, 1);
        };
    }

    stopEffects(): void {
        for (const [source, volume] of this.#sounding) {
            this.#slide(volume, 0);
            source.stop(this.#context!.currentTime + FADE);
        }
    }

    // ---- both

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
        else if (this.#playing && this.#player!.paused) this.#player!.play().catch(() => {});
    };
}

/** The page's sound. */
export const sound = new Sound();
