/** A file of the world can't be had at the moment. */
export class LostFile extends Error {
    constructor(readonly file: string) {
        super(`${file} can't be loaded`);
    }
}
