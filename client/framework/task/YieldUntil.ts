/** A wait of a coroutine: over once the predicate, called on the caller with the argument, holds. */
export class YieldUntil<C = any, A = any> {
    static readonly __cname: string = 'YieldUntil';
    running = true;

    private constructor(
        private readonly caller: C,
        private readonly predicate: (this: C, argument: A) => unknown,
        private readonly argument: A,
    ) {}

    static getOrCreate<C, A>(caller: C, predicate: (this: C, argument: A) => unknown, argument?: A): YieldUntil<C, A> {
        return new YieldUntil(caller, predicate, argument as A);
    }

    update(): void {
        this.running = !this.predicate.call(this.caller, this.argument);
    }
}
