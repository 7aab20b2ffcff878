import type { NativeShell } from '../NativeShell';

/** A phone application for tests: gives the answers it was made with and remembers what it was asked. */
export class TestShell implements NativeShell {
    readonly asked: { className: string; method: string; argument?: string }[] = [];

    constructor(
        readonly system: 'android' | 'ios',
        private readonly answers: Record<string, object> = {},
    ) {}

    call(className: string, method: string, argument?: string): string | undefined {
        this.asked.push({ className, method, argument });
        return this.answers[method] && JSON.stringify(this.answers[method]);
    }

    /** Speaks to the game, as the application does when a login or a payment has ended. */
    tell(message: object): void {
        globalThis.globalCallByNativeWithInfo?.(JSON.stringify(message));
    }
}
