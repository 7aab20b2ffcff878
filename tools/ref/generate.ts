/*
 * Builds the text of TypeScript files from the tables and returns it by path, without writing
 * anything. One reading of the tables serves all of them: a registry with a row type and a getter
 * for each table, enumerations whose members are rows, and what releasedIds adds. Tables arrive
 * sorted by name, which keeps the order in the registry steady between runs.
 */
import { GUIDE, readTables, type TableFile } from './readTables';
import { releasedIds } from './released';
import type { Table } from './table';

/** The enumerations that mirror tables: name, table, and the columns of name and value. */
const ENUMERATIONS = [
    ['enumBattleType', 'battle', 'key', 'id'],
    ['itemType', 'itemType', 'key', 'type'],
    ['roleProperty', 'roleProperty', 'key', 'id'],
    ['equipType', 'equipType', 'key', 'type'],
    ['effectHeadType', 'effectHead', 'key', 'id'],
    ['enumActivityOpen', 'activityOpen', 'key', 'key'],
    ['enumMilitaryType', 'militaryType', 'key', 'type'],
    ['enumCalendarActivityKey', 'activityCalendar', 'key', 'id'],
    ['enumCondition', 'condition', 'key', 'type'],
    ['enumAttribute', 'attribute', 'key', 'id'],
] as const;

const HEAD = '/* Generated from content/ref/ by `npm run generate`. */\n';

/** What follows from the tables: file to its text. */
export async function generateTables(): Promise<Map<string, string>> {
    const files = await readTables();
    return new Map([
        ['client/app/generated/refGen/RefBase.ts', registry(files)],
        ['client/app/generated/refGen/RefEnum.ts', enumerations(files)],
        ...releasedIds(files),
    ]);
}

function registry(files: TableFile[]): string {
    // Without its .ts the path serves as the import, as in #content/ref/battle.
    const rows = files.map(({ name, path }) => `    ${name}: Row<typeof import('#${path.slice(0, -3)}')>;\n`);
    const mgrs = files.map(({ name, path }) => {
        // Tables in the guide folder name a manager class of their own; for others mgr gets the
        // name alone.
        const type = path.startsWith(GUIDE) ? ', RefMgrGuideBase' : '';
        return `    get RefMgr${name}() { return this.mgr('${name}'${type}); }\n`;
    });
    return `${HEAD}import { RefMgrGuideBase } from '#framework/ref/RefMgrGuideBase';
import { RefMgrs } from '#framework/ref/RefMgrs';

type Row<File extends { default: { rows: readonly object[] } }> = File['default']['rows'][number];

/** What a row of each table holds. */
export interface RefRows {
${rows.join('')}}

/** Every config table by name. */
export class RefBase extends RefMgrs<RefRows> {
${mgrs.join('')}}
`;
}

function enumerations(files: TableFile[]): string {
    const tables = new Map(files.map(({ name, table }) => [name, table]));
    const texts = ENUMERATIONS.map(([name, table, key, value]) => {
        // A table listed in ENUMERATIONS has to exist, or this throws.
        const { rows } = tables.get(table)! as Table<Record<string, string | number>>;
        // Members keep the order of the rows. Text gets quotes and numbers stay bare, so values
        // may be of either kind.
        const members = rows.map((row) => `    ${row[key]} = ${JSON.stringify(row[value])},\n`);
        return `\nexport enum ${name} {\n${members.join('')}}\n`;
    });
    return `${HEAD}export { GoodsType } from '../../ref/goodsRules';\n${texts.join('')}`;
}
