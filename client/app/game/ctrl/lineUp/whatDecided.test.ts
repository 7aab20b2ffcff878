/*
 * Checks which words whatDecided finds for a victory, using small made-up bouts. Each case of the
 * table gives the winner's lead in power and the hits, with side 0 as the winner; the last test
 * lets side 1 win.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import type { CmdBattleAttack, CmdBattleWrap } from '#protobuf/messages';
import { whatDecided } from './whatDecided';

const CALLED = 7;
// Only a skill with a `nameImage` counts as called out, so CALLED does and the default id 0
// doesn't.
DI.Ref = {
    RefMgrskill: { getRef: (_: string, id: number) => ({ name: '开笼', nameImage: id === CALLED ? 'x' : undefined }) },
} as never;

type Hit = Partial<CmdBattleAttack> & { skillResId?: number };
/** Two heroes who are told apart by their players only; each hit meets the one or the other. */
const bout = (...hits: Hit[]) =>
    ({
        cmdBattleBatch: {
            tlCmdBattleForce: [1, 2].map((roleId) => ({ tlCmdBattleHero: [{ roleId, heroResId: 600_001 }] })),
            tlCmdBattleRound: [
                {
                    tlCmdBattleCombat: [
                        {
                            tlCmdBattleAction: hits.map(({ skillResId = 0, ...hit }) => ({
                                skillResId,
                                tlCmdBattleAttack: [{ heroResId: 600_001, ...hit }],
                            })),
                        },
                    ],
                },
            ],
        },
    }) as unknown as CmdBattleWrap;

/**
 * A plain blow of 100 against the loser. It sets the average blow, by which luck is weighed.
 */
const struck = { roleId: 2, actualNumber: -100 };

// In the healing case the loser's dodge weighs -1 × 100 and the 90 healed weigh 90, so healing is
// named. In the skill case the 900 beaten are halved to 450, still the largest reason.
test.each([
    ['more power, whatever else there was', 1.25, [{ roleId: 1, dodge: true }], '战力高25%'],
    ['much more power', 13.36, [], '战力13倍'],
    ['blows that met nobody', 1, [struck, { roleId: 1, dodge: true }, { roleId: 1, dodge: true }], '多闪避2次'],
    ['critical blows, which are told of whom they meet', 1, [struck, { ...struck, crit: true }], '多暴击1次'],
    [
        'the others were luckier, but he has healed',
        1,
        [struck, { roleId: 2, dodge: true }, { roleId: 1, actualNumber: 90 }],
        '多治疗90',
    ],
    [
        'a skill that beat more than blows do',
        1,
        [struck, { ...struck, actualNumber: -900, skillResId: CALLED }],
        '凭开笼',
    ],
    ['nothing', 0.9, [struck], '险胜'],
])('a bout is decided by %s', (_, lead, hits, reason) => {
    expect(whatDecided(bout(...hits), 0, lead)).toBe(reason);
});

test('the one who defends can win, too', () => {
    // The blows average 75, so one block more is worth 0.5 × 75 = 37.5.
    expect(whatDecided(bout(struck, { roleId: 2, block: true, actualNumber: -50 }), 1, 1)).toBe('多格挡1次');
});
