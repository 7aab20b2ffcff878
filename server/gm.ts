import { grant, held, spend } from './goods';
import { refuse } from './Refusal';
import type { Turn } from './Turn';

/** What the GM panel and tests may do to a world. The first word is the command, the others are what it takes. */
const commands: Record<string, (turn: Turn, ...words: string[]) => void> = {
    /** add ID NUMBER: gives goods. */
    add(turn, id, number) {
        grant(turn, [{ resId: whole(id), number: whole(number) }]);
    },

    /** set ID NUMBER: gives or takes goods until the player has that many. */
    set(turn, id, number) {
        const resId = whole(id);
        const more = BigInt(whole(number)) - held(turn, resId);
        if (more > 0n) grant(turn, [{ resId, number: String(more) }]);
        else spend(turn, [{ resId, number: String(-more) }]);
    },

    /** skip SECONDS: moves the clock on. */
    skip({ state }, seconds) {
        state.skipped += whole(seconds) * 1000;
    },

    /** seed NUMBER: fixes the player's next luck. */
    seed({ role }, seed) {
        role.chance = whole(seed);
    },
};

export function runGm(turn: Turn, line: string): void {
    const [name = '', ...words] = line.trim().split(/\s+/);
    const command = Object.hasOwn(commands, name) ? commands[name]! : refuse(`没有GM命令: ${name}`);
    command(turn, ...words);
}

function whole(word = ''): number {
    return /^\d{1,15}$/.test(word) ? Number(word) : refuse(`GM命令需要整数: ${word}`);
}
