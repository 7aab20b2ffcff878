import type { CmdHero } from '#protobuf/messages';

/** A hero as he comes, for tests that need somebody. */
export const testHero = (resId: number): CmdHero => ({
    ...{ resId, level: 1, grade: 0, strength: 1, intelligence: 1, charm: 1, troops: 1, exp: 0 },
    ...{ weapon: 0, hat: 0, jacket: 0, pants: 0, vehicle: 0, evolute: false, infactPower: '0', titleId: 0 },
    ...{ cmdHeroSoldierInfo: [], fetters: [], tlCmdHeroSkillType: [], tlCmdHeroStrategyInfo: [], tlCmdChipState: [] },
});
