import { RATE, Tape } from './Tape';

/** The ways of the sound, in samples; without common factors, so that no pitch stands out. */
const WAYS = [743, 863, 977, 1093, 1229, 1381, 1543, 1709];

/** The echo of streets and halls: what sounds in it comes back softer and darker, until it is gone. */
export class Echo {
    private readonly lines = WAYS.map((length) => ({ samples: new Float32Array(length), at: 0, dull: 0 }));
    private readonly gains: number[];

    /** `seconds` until a thousandth is left. */
    constructor(private readonly seconds: number) {
        this.gains = WAYS.map((length) => 0.001 ** (length / RATE / seconds));
    }

    /** What comes back of a tape. */
    answer(tape: Tape): Tape {
        const answer = new Tape(tape.length, tape.isRing);
        // On a ring the room is already full of the end when the beginning sounds.
        if (tape.isRing) this.run(tape, answer, Math.max(0, tape.length - Math.round(this.seconds * RATE)));
        this.run(tape, answer, 0);
        return answer;
    }

    private run({ channels: [left, right], length }: Tape, answer: Tape, start: number): void {
        const { lines, gains } = this;
        const [toLeft, toRight] = answer.channels;
        for (let i = start; i < length; i++) {
            let [leftSum, rightSum] = [0, 0];
            for (let n = 0; n < lines.length; n++) {
                const line = lines[n]!;
                line.dull += TREBLE * (line.samples[line.at]! - line.dull);
                if (n % 2) rightSum += line.dull;
                else leftSum += line.dull;
            }
            toLeft[i] = leftSum / 2;
            toRight[i] = rightSum / 2;
            // Each way feeds all others: the whole keeps its power (a Householder reflection).
            for (let n = 0; n < lines.length; n++) {
                const line = lines[n]!;
                line.samples[line.at] =
                    (line.dull - (leftSum + rightSum) / 4) * gains[n]! + (n % 2 ? right[i]! : left[i]!) / 2;
                if (++line.at === line.samples.length) line.at = 0;
            }
        }
    }
}
/** How much of the treble survives a way. */
const TREBLE = 0.55;
