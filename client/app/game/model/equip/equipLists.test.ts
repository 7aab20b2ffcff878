/*
 * Checks which pieces equipsFor offers for the forge and in what order, using the tables that
 * openTables gives. `own` builds a server record, and `list` runs equipsFor with it and keeps only
 * the resIds, which are compared with the expected order. The cases call `list` while the file
 * loads, so `ref` and both helpers must stand above them.
 */
import { expect, test } from 'vitest';
import type { CmdEquip } from '#protobuf/messages';
import { openTables } from '#server/tables';
import { bareEquip } from '#server/player/equipment';
import { equipsFor } from './equipLists';

const ref = openTables();
const [AXE, CROWBAR, CROSSBOW, HAMMER, CART] = [1_100_000, 1_160_000, 1_110_000, 1_150_300, 1_100_010];
const [WEAPON, SUIT_PAGE] = [1, 0];

/**
 * The resId must be commonId plus quality, since forging looks records up by commonId and the
 * other operations by resId: AXE with 3 stars is 1_100_003.
 */
const own = (commonId: number, quality: number, more?: Partial<CmdEquip>): CmdEquip => ({
    ...bareEquip(commonId),
    quality,
    resId: commonId + quality,
    ...more,
});

const list = (type: number, operation: string, equips: CmdEquip[], isRich = false): number[] =>
    equipsFor(type, operation, { equips, canPay: () => isRich, hasAll: true }, ref).map(({ resId }) => resId);

test.each<[string, number[], number[]]>([
    // Only the blue one is offered to who can pay for nothing.
    ['poor', list(WEAPON, 'forging', []), [AXE]],
    [
        'what the forge works on comes first',
        list(WEAPON, 'forging', [own(CROWBAR, 0, { isQualityUp: true })]),
        [CROWBAR, AXE],
    ],
    ['what is forged comes last', list(WEAPON, 'forging', [own(HAMMER, 2)]), [AXE, HAMMER]],
    ['suits to forge, without those forged', list(SUIT_PAGE, 'forging', [own(HAMMER, 2)]), []],
    [
        'a piece with all stars comes after others',
        list(WEAPON, 'starUp', [own(CROSSBOW, 5), own(AXE, 3)]),
        [AXE + 3, CROSSBOW + 5],
    ],
    [
        'and one with all levels',
        list(WEAPON, 'strengthen', [own(CROSSBOW, 1, { level: 20 }), own(AXE, 1)]),
        [AXE + 1, CROSSBOW + 1],
    ],
    [
        'only what is forged, for its place',
        list(WEAPON, 'washAndRefine', [own(AXE, 0), own(CART, 1), own(HAMMER, 1)]),
        [HAMMER + 1],
    ],
])('%s', (_, shown, expected) => expect(shown).toEqual(expected));

test('who can pay sees all weapons, once each, the rarest suits first', () => {
    // Every cost can be paid, so colour bars nothing, and each row gains the same bonus for being
    // ready; suit and rarity alone decide the order.
    const shown = list(WEAPON, 'forging', [], true);
    expect([shown.length, new Set(shown).size, shown[0]]).toEqual([7, 7, HAMMER]);
});
