/** Throws an error where it stops nobody: it reaches the host's handler of uncaught errors, and the caller goes on. */
export function throwAside(error: unknown): void {
    queueMicrotask(() => {
        throw error;
    });
}
