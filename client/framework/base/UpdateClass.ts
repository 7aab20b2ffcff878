import { Pool } from '../pool/Pool';

/** One registration on the beat. Once removed, it serves somebody else. */
export class UpdateClass {
    static readonly __cname: string = 'UpdateClass';
    static readonly pool = new Pool(() => new UpdateClass());

    fn?: (ms: number) => void;
    caller?: unknown;
    /** Its place in the beat's list. */
    place = -1;
}
