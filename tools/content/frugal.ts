/**
 * For processes that run native code, which otherwise keeps much of what it has freed: the renderer and the compiler with an
 * allocator of their own, all else with one heap for each thread, in which the room of large pictures stays.
 */
export const FRUGAL = {
    MIMALLOC_PURGE_DELAY: '0',
    MALLOC_ARENA_MAX: '1',
    MALLOC_MMAP_THRESHOLD_: String(4 * 2 ** 20),
    MALLOC_TRIM_THRESHOLD_: String(32 * 2 ** 20),
};
