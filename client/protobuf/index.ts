import { wireTables } from './wireTables';

/* The entry of the bundle "protobuf". */

declare global {
    /** The wire schema, left here for the message coder. */
    var protobufRoot: typeof wireTables | undefined;
}

console.log('module finish protobuf');
globalThis.protobufRoot = wireTables;
console.log('module end protobuf');
