import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Sound } from './Sound';

/** The effects that have been started and not stopped, through which volume. */
let sounding: { clip: unknown; way: FakeGain | undefined; end: () => void }[];
let context: FakeContext;
let music: FakeAudio;
let page: EventTarget & { hidden: boolean };

/** A volume; one that slides is there at once. */
class FakeGain {
    private next: FakeGain | undefined;
    readonly gain = {
        value: 1,
        // Nothing is ever scheduled here, since a slide jumps to its end value at once.
        cancelScheduledValues() {},
        setValueAtTime() {},
        linearRampToValueAtTime(value: number) {
            this.value = value;
        },
    };
    connect(next: FakeGain) {
        this.next = next;
    }
    /** What is left behind all volumes. */
    get loudness(): number {
        // Volumes in a row multiply: 0.2 followed by 1 leaves 0.2. The destination is no
        // `FakeGain` and counts as 1.
        return this.gain.value * (this.next instanceof FakeGain ? this.next.loudness : 1);
    }
}

/** An audio context that, like a browser's, stays suspended until `allowed`. */
class FakeContext {
    state = 'suspended';
    /**
     * A test sets this to play the player's permission; until then `resume` changes nothing.
     */
    allowed = false;
    destination = {};
    currentTime = 0;
    constructor() {
        context = this;
    }
    createGain() {
        return new FakeGain();
    }
    createMediaElementSource() {
        // Notes the volume that the music goes through, so that a test can read its loudness. The
        // audio element has to exist by then.
        return { connect: (way: FakeGain) => (music.way = way) };
    }
    createBufferSource() {
        // The entry is filled in through the setters below and joins `sounding` only with `start`.
        const entry = { clip: undefined as unknown, way: undefined as FakeGain | undefined, end: () => {} };
        return {
            playbackRate: { value: 1 },
            set buffer(clip: unknown) {
                entry.clip = clip;
            },
            set onended(end: () => void) {
                // Kept for the test to call, which thereby decides when an effect is over. Here
                // `stop` doesn't call it, and calling it leaves the entry in `sounding`.
                entry.end = end;
            },
            connect: (way: FakeGain) => (entry.way = way),
            start: () => sounding.push(entry),
            stop: () => (sounding = sounding.filter((other) => other !== entry)),
        };
    }
    async resume() {
        // There is no `await` before this, so the state has changed by the time the call returns,
        // and tests can check it at once.
        if (this.allowed) this.state = 'running';
    }
    async suspend() {
        this.state = 'suspended';
    }
}

/** An audio element that refuses to play until the context may. */
class FakeAudio extends EventTarget {
    paused = true;
    loop = false;
    currentTime = 0;
    readyState = 0;
    way!: FakeGain;
    private file = '';
    constructor() {
        super();
        music = this;
    }
    get src() {
        return this.file;
    }
    set src(file: string) {
        this.file = file;
        // A new file stops the old one and begins at zero, so a position to be kept must be read
        // before and set again afterwards.
        this.paused = true;
        this.currentTime = this.readyState = 0;
        if (!file) return;
        this.readyState = 1;
        // Comes while `src` is still being set, so only listeners that were added before hear it.
        this.dispatchEvent(new Event('loadedmetadata'));
    }
    load() {}
    removeAttribute() {
        this.src = '';
    }
    pause() {
        this.paused = true;
    }
    async play() {
        // In an async method this becomes a rejected promise, as with a browser's element, and not
        // an error thrown at the caller.
        if (!context.allowed) throw new Error('NotAllowedError');
        this.paused = false;
        this.dispatchEvent(new Event('playing'));
    }
    get playing() {
        return this.paused ? '' : this.src;
    }
}

/**
 * A name is enough for a clip, as the fakes only pass it on and the tests compare it.
 */
const clip = (name: string) => name as unknown as AudioBuffer;
const playing = () => sounding.map((entry) => entry.clip);
/** The music that went is gone, and the next one is there. */
const change = () => vi.advanceTimersByTime(300);

beforeEach(() => {
    // Must come before a test makes its `Sound`, as must the stubs below, or real timers and
    // missing globals would be met.
    vi.useFakeTimers();
    sounding = [];
    // One object serves as both window and document, so an event sent to it is heard whichever of
    // them was listened to.
    page = Object.assign(new EventTarget(), { hidden: false });
    vi.stubGlobal('AudioContext', FakeContext);
    vi.stubGlobal('Audio', FakeAudio);
    vi.stubGlobal('window', page);
    vi.stubGlobal('document', page);
});
afterEach(() => void vi.useRealTimers());

test('music waits for the first touch; effects of the silent time are forgotten', () => {
    const sound = new Sound();
    sound.playMusic('login.mp3');
    sound.playEffect(clip('click'));
    expect([music.playing, playing()]).toEqual(['', []]);

    context.allowed = true;
    page.dispatchEvent(new Event('pointerup'));
    // Nothing is awaited between the touch and this check: the music has to begin within the
    // handler itself.
    expect([context.state, music.playing]).toEqual(['running', 'login.mp3']);
    sound.playEffect(clip('click'));
    sound.playEffect(clip('click'));
    // The click from before the touch isn't made up for, and two equal effects may sound together.
    expect(playing()).toEqual(['click', 'click']);
});

test('one music at a time, with a volume of its own', () => {
    const sound = new Sound();
    context.allowed = true;
    sound.resume();
    sound.playMusic('city.mp3');
    sound.playMusic('world.mp3', false);
    // The old piece is still in the element but has already gone down to 0; the new one follows
    // only after the time that `change` lets pass.
    expect([music.playing, music.way.loudness]).toEqual(['city.mp3', 0]);
    change();
    sound.playEffect(clip('click'));
    sound.setMusicVolume(0.2);
    expect([music.playing, music.loop, music.way.loudness]).toEqual(['world.mp3', false, 0.2]);
    // The music's 0.2 must not reach the effects, which keep 1.
    expect([playing(), sounding[0]!.way!.loudness]).toEqual([['click'], 1]);
    sound.stopEffects();
    expect([music.playing, playing()]).toEqual(['world.mp3', []]);

    // It has come to its end: no touch begins it anew.
    music.pause();
    // The fake never ends by itself, so the test pauses it and sends the event, in the state a
    // real element has at its end.
    music.dispatchEvent(new Event('ended'));
    page.dispatchEvent(new Event('pointerup'));
    expect(music.playing).toBe('');
});

test('a piece that comes again goes on where it was left', () => {
    const sound = new Sound();
    context.allowed = true;
    sound.resume();
    sound.playMusic('city.mp3');
    // Stopping has to remember the 40 for this piece. Battle music then starts at 0, and its own 7
    // must not be taken for the city's position.
    music.currentTime = 40;
    sound.stopMusic();
    sound.playMusic('battle.mp3');
    change();
    expect([music.playing, music.currentTime]).toEqual(['battle.mp3', 0]);
    music.currentTime = 7;
    sound.playMusic('city.mp3');
    change();
    expect([music.playing, music.currentTime, music.way.loudness]).toEqual(['city.mp3', 40, 1]);
});

test('music goes down for tunes, until the last of them is over', () => {
    const sound = new Sound();
    context.allowed = true;
    sound.resume();
    sound.playMusic('battle.mp3');
    sound.playEffect(clip('victory'), { isTune: true });
    sound.playEffect(clip('chapter'), { isTune: true });
    const [first, second] = sounding;
    // Loudness is read before each tune ends. The second reading, taken after the first tune is
    // over, must still be low; only when both have ended is it 1 again.
    const heard = [first, second].map((tune) => {
        const during = music.way.loudness;
        tune!.end();
        return during;
    });
    expect([heard.every((loudness) => loudness < 0.2), music.way.loudness]).toEqual([true, 1]);
});

test('silent behind another page, and while the game wants it, touches or not', () => {
    const sound = new Sound();
    const turn = (hidden: boolean) => {
        page.hidden = hidden;
        page.dispatchEvent(new Event('visibilitychange'));
        return context.state;
    };
    context.allowed = true;
    sound.playMusic('city.mp3');
    expect([turn(true), music.playing]).toEqual(['suspended', '']);
    expect([turn(false), music.playing]).toEqual(['running', 'city.mp3']);
    sound.pause();
    page.dispatchEvent(new Event('pointerup'));
    // The entries are worked out from left to right: after the touch, with the page hidden, and
    // with it shown again. None of these may lift the game's own pause; only `resume` does.
    expect([context.state, turn(true), turn(false), music.playing]).toEqual([...Array(3).fill('suspended'), '']);
    sound.resume();
    expect([context.state, music.playing]).toEqual(['running', 'city.mp3']);
});

test('without audio nothing fails', async () => {
    vi.stubGlobal('AudioContext', undefined);
    const sound = new Sound();
    // With no context there is nothing to decode with, so the clip is undefined. The calls after
    // it have no checks of their own: it is enough that none throws.
    expect(await sound.toClip(new Response('sound'))).toBeUndefined();
    sound.playMusic('city.mp3');
    sound.setMusicVolume(1);
    sound.stopMusic();
    sound.pause();
    sound.resume();
});
