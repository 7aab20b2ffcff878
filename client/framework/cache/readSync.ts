import type { CmdCacheOperaterList, CmdCacheUpdateByField } from '#protobuf/messages';
import { decode } from '../net/codec';
import { ProtoMgr } from '../net/ProtoMgr';
import type { Change, GameCache, Values } from './GameCache';

/** One operation on one record, read and ready: it can't fail any more. Tells what it changed. */
export type Step = () => Change | boolean | undefined;

const UPDATE = 1;
const DELETE = 2;

/** Reads a cache-sync message without changing anything. A complete one removes the records that it lacks. */
export function readSync(cache: GameCache, list: CmdCacheOperaterList, isComplete: boolean): Step[] {
    const { type } = cache;
    const listed = new Set<string>();
    /** Most of a list is what it was when it came the last time. */
    const readListed = (data: Uint8Array): Step => {
        const place = listed.size;
        const before = cache.sameAsBefore(place, data);
        const record = before ?? (decode(type, data) as object as Values);
        const key = cache.keyOf(record);
        listed.add(key);
        if (before) return () => undefined;
        return () => {
            const change = cache.update(record);
            cache.keepSource(place, key, data);
            return change;
        };
    };
    const steps = list.tlCmdCacheOperater.flatMap(({ enumCacheOperaterType, tlData }) =>
        tlData.map((data): Step => {
            if (enumCacheOperaterType === UPDATE) {
                if (isComplete) return readListed(data);
                const record = decode(type, data) as object as Values;
                return () => cache.update(record);
            }
            if (enumCacheOperaterType === DELETE) {
                const key = cache.keyOf(decode(`${type}_Key`, data));
                return () => cache.records.remove(key);
            }
            const { key, tlCmdCacheFieldData } = decode('CmdCacheUpdateByField', data);
            const values = readFields(cache, tlCmdCacheFieldData);
            const place = cache.keyOf(key ? decode(`${type}_Key`, key) : {});
            return () => cache.set(place, values);
        }),
    );
    const removeOthers = (): boolean => {
        const gone = cache.records.keys.filter((key) => !listed.has(key));
        return gone.map((key) => cache.records.remove(key)).length > 0;
    };
    return isComplete ? [...steps, removeOthers] : steps;
}

/** A value that can't be read is left out: the record keeps its old one. */
function readFields({ type, description }: GameCache, data: CmdCacheUpdateByField['tlCmdCacheFieldData']): Values {
    const fields = Object.values(description.tmField);
    const values = data.map((one) => {
        const field = fields.find(({ fieldNumber }) => fieldNumber === one.fieldNumber);
        if (!field) ProtoMgr._log.error(`${type} has no field ${one.fieldNumber}`);
        return [field?.name, field && ProtoMgr.get().protoCoder.decodeBaseType(field.type, one.data)] as const;
    });
    return Object.fromEntries(values.filter(([, value]) => value !== undefined));
}
