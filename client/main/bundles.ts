/* oxlint-disable no-restricted-imports -- the one place from which the start bundle reaches the others */

/** The parts of the program that load by name. As each loads, it registers what it offers to the others. */
export const bundles: Record<string, () => Promise<unknown>> = {
    engine: () => import('#engine/index'),
    framework: () => import('#framework/index'),
    app: () => import('#app/index'),
    game: () => import('#app/game/index'),
    protobuf: () => import('#protobuf/index'),
    battle: () => import('#battle/index'),
    battlePVE: () => import('#battlePVE/index'),
    captialWar: () => import('#captialWar/index'),
    arena: () => import('#arena/index'),
    duplicateArena: () => import('#duplicateArena/index'),
    heroRelic: () => import('#heroRelic/index'),
    castTreasure: () => import('#castTreasure/index'),
    earlyActivity: () => import('#earlyActivity/index'),
    tournament: () => import('#tournament/index'),
    mainWorld: () => import('#mainWorld/index'),
    miniweixinkelmi: () => import('#miniweixinkelmi/index'),
    miniweixinbrastova: () => import('#miniweixinbrastova/index'),
};
