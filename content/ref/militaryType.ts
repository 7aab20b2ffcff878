/*
 * Numbers the effects that privileges can have. Other tables name an effect by its property name
 * here, which `militaryPrivilege` also uses as a type, and store the number. Renaming a key
 * therefore breaks the build there until it is renamed too.
 */
import { int, picture, table, text } from '#tools/ref/table';

/**
 * The number also picks the icon: `effect(23, 2)` gives type 23, season 2 and the picture ending
 * in 特权_23. Without a second argument it works from season 1.
 */
const effect = (type: number, openSeason = 1) => ({ type, openSeason, icon: `ui://图标_军衔/特权_${type}` });

/** What the privileges of military ranks can do. */
export default table({
    key: ['type'],
    columns: {
        type: int,
        key: text,
        icon: picture,
        /** The first season in which it works. */
        openSeason: int,
    },
    standsFor: 'nothing',
    rows: {
        add_building_level_limit: effect(1),
        add_building_star_limit: effect(2),
        add_hero_star_limit: effect(3),
        add_hero_level_limit: effect(4),
        add_skill_level_limit: effect(5),
        add_formation: effect(6),
        achievementRate: effect(7),
        add_soldier_produce: effect(8),
        add_soldier_limit: effect(9),
        canCastellan: effect(10),
        canRetreat: effect(11),
        canDash: effect(12),
        add_weapon_level_limit: effect(13),
        bank_add: effect(14),
        canAutoSoldierProduce: effect(15),
        skil_reset: effect(16),
        military_rank_level_limit: effect(17),
        strategy: effect(18),
        soldierTech: effect(19),
        heroExplore: effect(20),
        drawcard: effect(21),
        equip_strengthen: effect(22),
        add_heroSecond: effect(23, 2),
        add_sixthSkill: effect(24, 2),
    },
});
