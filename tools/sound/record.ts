import { toMp3 } from './mp3';
import { render } from './render';
import type { Score } from './score';

/** Plays a score and encodes what is heard; workers do it. */
export default function record(score: Score): Promise<Uint8Array> {
    return toMp3(render(score));
}
