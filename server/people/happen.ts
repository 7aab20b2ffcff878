import { roll } from '../chance';
import type { Turn } from '../Turn';
import type { Topic } from './talk/news';

/** Something that people talk about. */
export interface Happening {
    topic: Topic;
    at: number;
    /** The force that it concerns. */
    force: number;
    /** What fills the gaps in their words. */
    words: Record<string, string>;
    /** The channels in which they have talked about it. */
    told: number[];
}

/** For so long something is news, and so much of it they keep in mind. */
export const NEWS = 3 * 3_600_000;
const MOST = 12;
/** It takes so long until somebody says something about it. */
const SOON = { least: 15_000, more: 60_000 };
export const heardAt = ({ at }: Pick<Happening, 'at'>, channel: number): number =>
    at + SOON.least + Math.floor(SOON.more * roll({ chance: at + 1000 * channel }));

/** Something has happened: whoever is there will talk about it. */
export function happen(turn: Turn, topic: Topic, force: number, words: Happening['words']): void {
    const { now } = turn;
    const { world } = turn.state;
    const lately = world.happened.filter(({ at }) => now - at < NEWS);
    world.happened = [...lately, { topic, at: now, force, words, told: [] }].slice(-MOST);
    for (const channel of [0, force]) {
        const talk = world.conversations[channel];
        const soon = heardAt({ at: now }, channel);
        if (!talk || talk.lines.length || talk.next <= soon) continue;
        talk.next = soon;
        turn.as(0).later('talkOn', soon, channel);
    }
}
