import { expect, test } from 'vitest';
import { openTables } from './tables';

test('the packed tables open at once, from files of their own and from merged ones', () => {
    const ref = openTables();
    expect(ref.RefMgrbuildingLevel.getRef('level', 10)?.consume).toBe('550');
    expect(ref.RefMgrgameConfig.getRef('key', 'bankBuildingId').value).toBe(330001);
    expect(ref.RefMgrguideSection.getRefAll()).toBeInstanceOf(Array);
});
