import { beforeEach, expect, test, vi } from 'vitest';
import { Sound } from './Sound';

/** The effects that have been started and not stopped, through which volume. */
let sounding: { clip: unknown; gain: { value: number } }[];
let context: FakeContext;
let music: FakeAudio;
let page: EventTarget & { hidden: boolean };

/** An audio context that, like a browser's, stays suspended until `allowed`. */
class FakeContext {
    state = 'suspended';
    allowed = false;
    destination = {};
    constructor() {
        context = this;
    }
    createGain() {
        return { gain: { value: 1 }, connect: () => {} };
    }
    createMediaElementSource() {
        return { connect: ({ gain }: { gain: { value: number } }) => (music.gain = gain) };
    }
    createBufferSource() {
        const entry = { clip: undefined as unknown, gain: { value: 1 } };
        return {
            set buffer(clip: unknown) {
                entry.clip = clip;
            },
            connect: (channel: { gain: { value: number } }) => (entry.gain = channel.gain),
            start: () => sounding.push(entry),
            stop: () => (sounding = sounding.filter((other) => other !== entry)),
        };
    }
    async resume() {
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
    gain = { value: 1 };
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
        this.paused = true;
    }
    load() {}
    removeAttribute() {
        this.src = '';
    }
    pause() {
        this.paused = true;
    }
    async play() {
        if (!context.allowed) throw new Error('NotAllowedError');
        this.paused = false;
    }
    get playing() {
        return this.paused ? '' : this.src;
    }
}

const clip = (name: string) => name as unknown as AudioBuffer;
const playing = () => sounding.map((entry) => entry.clip);

beforeEach(() => {
    sounding = [];
    page = Object.assign(new EventTarget(), { hidden: false });
    vi.stubGlobal('AudioContext', FakeContext);
    vi.stubGlobal('Audio', FakeAudio);
    vi.stubGlobal('window', page);
    vi.stubGlobal('document', page);
});

test('music waits for the first touch; effects of the silent time are forgotten', () => {
    const sound = new Sound();
    sound.playMusic('login.mp3');
    sound.playEffect(clip('click'));
    expect([music.playing, playing()]).toEqual(['', []]);

    context.allowed = true;
    page.dispatchEvent(new Event('pointerup'));
    expect([context.state, music.playing]).toEqual(['running', 'login.mp3']);
    sound.playEffect(clip('click'));
    sound.playEffect(clip('click'));
    expect(playing()).toEqual(['click', 'click']);
});

test('one music at a time, with a volume of its own', () => {
    const sound = new Sound();
    context.allowed = true;
    sound.resume();
    sound.playMusic('city.mp3');
    sound.playMusic('world.mp3', false);
    sound.playEffect(clip('click'));
    sound.setMusicVolume(0.2);
    expect([music.playing, music.loop, music.gain.value]).toEqual(['world.mp3', false, 0.2]);
    expect(sounding).toEqual([{ clip: 'click', gain: { value: 1 } }]);
    sound.stopEffects();
    expect([music.playing, playing()]).toEqual(['world.mp3', []]);

    // It has come to its end: no touch begins it anew.
    music.pause();
    music.dispatchEvent(new Event('ended'));
    page.dispatchEvent(new Event('pointerup'));
    expect(music.playing).toBe('');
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
    expect([context.state, turn(true), turn(false), music.playing]).toEqual([...Array(3).fill('suspended'), '']);
    sound.resume();
    expect([context.state, music.playing]).toEqual(['running', 'city.mp3']);
});

test('without audio nothing fails', async () => {
    vi.stubGlobal('AudioContext', undefined);
    const sound = new Sound();
    expect(await sound.toClip(new Response('sound'))).toBeUndefined();
    sound.playMusic('city.mp3');
    sound.setMusicVolume(1);
    sound.stopMusic();
    sound.pause();
    sound.resume();
});
