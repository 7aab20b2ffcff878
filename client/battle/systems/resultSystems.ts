/*
 * Maps the kind of battle to two screen classes, one for a win and one for a defeat. It returns
 * the classes themselves, so the caller builds only the one it needs, with its own BattleECS.
 */
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import type { BattleECS } from '../BattleECS';
import { BattleUIFailChapterSystem } from './BattleUIFailChapterSystem';
import { BattleUIFailSystem } from './BattleUIFailSystem';
import type { BattleUIResultSystem } from './BattleUIResultSystem';
import { BattleUIWavesSystem } from './BattleUIWavesSystem';
import { BattleUIWinArenaSystem } from './BattleUIWinArenaSystem';
import { BattleUIWinChapterSystem } from './BattleUIWinChapterSystem';
import { BattleUIWinSystem } from './BattleUIWinSystem';

type ResultSystem = new (battleECS: BattleECS) => BattleUIResultSystem;

/** The screens with which a kind of battle ends. */
export function resultSystems(kind: enumBattleType): { win: ResultSystem; fail: ResultSystem } {
    if (kind === enumBattleType.duplicate) return { win: BattleUIWinChapterSystem, fail: BattleUIFailChapterSystem };
    // An arena bout that is lost ends on the same screen as a lost chapter.
    if (kind === enumBattleType.duplicateArena) return { win: BattleUIWinArenaSystem, fail: BattleUIFailChapterSystem };
    if (kind === enumBattleType.corpseInvasion) return { win: BattleUIWavesSystem, fail: BattleUIFailSystem };
    // Any kind not named above gets the two plain screens.
    return { win: BattleUIWinSystem, fail: BattleUIFailSystem };
}
