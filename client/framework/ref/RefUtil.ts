import { ScriptObject } from '../base/ScriptObject';
import { unpack, type Columnar, type Rows } from './columnar';

/** Where the files of the tables come from: the client's come over the network, the server's and those of tests from the disk. */
export interface RefFiles {
    /** The content of a file that can be had at once. */
    held(file: string): unknown;
    /** Left out where every file can be had at once. */
    load?(file: string): Promise<unknown>;
    release?(file: string): void;
}

/** The list of merged files, each with the tables in it. */
const MERGED = 'refAllConfig';

/** Keeps the rows of every table that has arrived. */
export class RefUtil extends ScriptObject {
    static override readonly __cname: string = 'RefUtil';
    /** The merged file that holds a table; all others have a file of their own. */
    readonly tmMergeRef = new Map<string, string>();
    private readonly tmJsonData = new Map<string, Rows>();

    constructor(private readonly files: RefFiles) {
        super();
    }

    /** The rows of a table, or nothing before it has arrived. */
    getAssetData(name: string): Rows | undefined {
        return this.tmJsonData.get(name) ?? this.open(name);
    }

    /** Makes a table readable, with all others in its file. False when it can't be had; the next call tries again. */
    async load(name: string): Promise<boolean> {
        if (!this.tmJsonData.has(name)) await this.files.load?.(this.getAllRefFileName(name));
        return this.getAssetData(name) !== undefined;
    }

    private getAllRefFileName(name: string): string {
        return this.tmMergeRef.get(name) ?? name;
    }

    private open(name: string): Rows | undefined {
        const file = this.getAllRefFileName(name);
        const content = this.files.held(file);
        if (!content) return undefined;
        const tables = file === name ? { [name]: content } : content;
        for (const [table, data] of Object.entries(tables)) this.keep(table, data as Rows | Columnar);
        this.files.release?.(file);
        if (!this.tmJsonData.has(name)) this.error(`合并配置表中没有找到数据: ${name} ${file}`);
        return this.tmJsonData.get(name);
    }

    private keep(name: string, data: Rows | Columnar): void {
        const rows = 'k' in data ? unpack(data) : data;
        this.tmJsonData.set(name, Object.freeze(rows));
        if (name !== MERGED) return;
        for (const { n, fs } of rows as { n: string; fs: string[] }[])
            for (const one of fs) this.tmMergeRef.set(one, n);
    }
}
