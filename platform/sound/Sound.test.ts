import { beforeEach, expect, test, vi } from 'vitest';
import { Sound } from './Sound';

/** What has been started and not stopped, through which volume. */
let sounding: { clip: unknown; loop: boolean; gain: { value: number } }[];
let context: FakeContext;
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
    createBufferSource() {
        const entry = { clip: undefined as unknown, loop: false, gain: { value: 1 } };
        return {
            set buffer(clip: unknown) {
                entry.clip = clip;
            },
            set loop(loop: boolean) {
                entry.loop = loop;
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

const clip = (name: string) => name as unknown as AudioBuffer;
const playing = () => sounding.map((entry) => entry.clip);

beforeEach(() => {
    sounding = [];
    page = Object.assign(new EventTarget(), { hidden: false });
    vi.stubGlobal('AudioContext', FakeContext);
    vi.stubGlobal('window', page);
    vi.stubGlobal('document', page);
});

test('music waits for the first touch; effects of the silent time are forgotten', () => {
    const sound = new Sound();
    sound.playMusic(clip('login'));
    sound.playEffect(clip('click'));
    expect(playing()).toEqual(['login']);

    context.allowed = true;
    page.dispatchEvent(new Event('pointerup'));
    expect(context.state).toBe('running');
    sound.playEffect(clip('click'));
    sound.playEffect(clip('click'));
    expect(playing()).toEqual(['login', 'click', 'click']);
});

test('one music at a time, with a volume of its own', () => {
    const sound = new Sound();
    context.allowed = true;
    sound.resume();
    sound.playMusic(clip('city'));
    sound.playMusic(clip('world'), false);
    sound.playEffect(clip('click'));
    sound.setMusicVolume(0.2);
    expect(sounding).toEqual([
        { clip: 'world', loop: false, gain: { value: 0.2 } },
        { clip: 'click', loop: false, gain: { value: 1 } },
    ]);
    sound.stopEffects();
    expect(playing()).toEqual(['world']);
    sound.stopMusic();
    expect(playing()).toEqual([]);
});

test('silent behind another page, and while the game wants it, touches or not', () => {
    const sound = new Sound();
    const turn = (hidden: boolean) => {
        page.hidden = hidden;
        page.dispatchEvent(new Event('visibilitychange'));
        return context.state;
    };
    context.allowed = true;
    sound.resume();
    expect([turn(true), turn(false)]).toEqual(['suspended', 'running']);
    sound.pause();
    page.dispatchEvent(new Event('pointerup'));
    expect([context.state, turn(true), turn(false)]).toEqual(['suspended', 'suspended', 'suspended']);
    sound.resume();
    expect(context.state).toBe('running');
});

test('without audio nothing fails', async () => {
    vi.stubGlobal('AudioContext', undefined);
    const sound = new Sound();
    expect(await sound.toClip(new Response('sound'))).toBeUndefined();
    sound.setMusicVolume(1);
    sound.stopMusic();
    sound.pause();
    sound.resume();
});
