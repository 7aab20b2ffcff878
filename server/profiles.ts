import { LINE_PLACES } from '#app/game/model/pve/lineRules';
import { heroPartId } from '#app/game/model/hero/heroRules';
import { PodState } from '#app/game/model/hero/podRules';
import { barracksHold } from '#app/game/model/mainCity/trainRules';
import { GoodsType, type Goods } from '#app/ref/goodsRules';
import { enumCondition, itemType, roleProperty } from '#app/generated/refGen/RefEnum';
import { addBuilding } from './player/buildings';
import { growHall, openLot } from './player/city';
import { count } from './player/counts';
import { grant } from './player/goods';
import { fillRanks, strengthen } from './player/heroes';
import { sendRewards } from './player/mail';
import { podCount } from './player/recruiting';
import { newRole } from './state';
import type { Turn } from './Turn';
import { joinForce } from './world/worldCities';

/** The first is 石守桥, the second 雪莉. */
const HEROES_IN_CITY = [610_001, 620_011, 610_003, 600_002, 620_001, 600_001] as const;
/** Steps for the first two, and somebody who can join at once. */
const FRAGMENTS_IN_CITY: [heroId: number, number: number][] = [
    [610_001, 40],
    [620_011, 20],
    [610_002, 12],
];
/** Where a new role starts: what the player would own and have done by then. */
const profiles = {
    /** Chapter 1, nothing owned: where the tutorial begins. */
    new() {},

    /** For most work: chapter 14 with every building but the forge, a building to place in each group, some money. */
    city(turn: Turn) {
        reach(turn, 14, 5);
        for (const lot of [1, 4, 7, 10, 11, 12, 13, 14, 17]) openLot(turn, lot);
        for (const resId of [300001, 301001, 302001]) addBuilding(turn, resId);
        give(turn, itemType.speedUp, 10);
        give(turn, itemType.heroExp, 10);
        grant(turn, [
            { resId: roleProperty.gold, number: 2_000_000 },
            { resId: roleProperty.supplies, number: 50_000 },
            { resId: roleProperty.power, number: 200_000 },
            { resId: roleProperty.diamond, number: 1000 },
            ...badges(turn, 30),
            ...FRAGMENTS_IN_CITY.map(([heroId, number]) => ({
                resId: heroPartId(heroId, GoodsType.heroFragment, turn.ref),
                number,
            })),
        ]);
        HEROES_IN_CITY.forEach((resId, i) => {
            grant(turn, [{ resId, number: 1 }]);
            grow(turn, resId, 42 - 3 * i, 14 - 2 * i, 20);
        });
        fillBarracks(turn, 0.8);
        lead(turn, HEROES_IN_CITY[0]);
        holdLine(turn, 100, 5);
        serve(turn, 3, 20, 5000);
    },

    /** For late screens and load: all lots, buildings, research and heroes, all chapters done, much money. */
    late(turn: Turn) {
        const { role, ref } = turn;
        reach(turn, ref.RefMgrpieceChapter.getRefAll().length + 1, ref.RefMgrmilitaryRank.getRefAll().length);
        const lots = ref.RefMgrbuildingLot.getRefAll();
        for (const { id } of lots) if (!role.lots.includes(id)) openLot(turn, id);
        const free = lots.filter(({ resId }) => !resId);
        for (const { resId, type, time } of ref.RefMgrbuilding.getRefAll()) {
            if (!time) continue;
            const at = free.findIndex((lot) => lot.type === type);
            const [lot] = at < 0 ? [] : free.splice(at, 1);
            Object.assign(addBuilding(turn, resId, lot?.id), { level: 500, star: 3 });
        }
        growHall(turn);
        for (const { resId } of ref.RefMgrtech.getRefAll()) {
            const level = Math.min(ref.RefMgrtechLevel.getTlRef('resId', resId)!.length, 20);
            role.CmdTech[resId] = { resId, level, canTake: false, ask: 0 };
        }
        give(turn, itemType.speedUp, 1000);
        give(turn, itemType.heroExp, 1000);
        give(turn, itemType.resource, 1000);
        grant(turn, [
            { resId: roleProperty.gold, number: '1000000000000' },
            { resId: roleProperty.supplies, number: '1000000000' },
            { resId: roleProperty.power, number: '1000000000' },
            { resId: roleProperty.diamond, number: 100_000 },
            ...badges(turn, 5000),
        ]);
        for (const { resId, quality } of ref.RefMgrhero.getRefAll().filter(({ ignore }) => !ignore)) {
            grant(turn, [{ resId, number: 1 }]);
            grow(turn, resId, 90 + 15 * quality, 90 + 3 * quality, 60);
        }
        fillBarracks(turn);
        lead(turn, HEROES_IN_CITY[0]);
        holdLine(turn, 400, 15);
        serve(turn, 10, 100, 200_000);
    },
};

export type Profile = keyof typeof profiles;

/** Makes a role, and returns the turn as its player's. */
export function startRole(turn: Turn, profile: Profile, name: string, force: number): Turn {
    const id = turn.state.nextId++;
    turn.state.roles[id] = newRole(id, name, force, turn.now);
    const own = turn.as(id);
    joinForce(own);
    for (const lot of turn.ref.RefMgrbuildingLot.getRefAll()) if (lot.open) openLot(own, lot.id);
    profiles[profile](own);
    welcome(own);
    return own;
}

/** Nobody else writes to newcomers. */
function welcome(turn: Turn): void {
    sendRewards(
        turn,
        turn.ref.RefMgrgameConfig.getRef('key', 'welcomeReward').value,
        '欢迎来到长夜之城',
        [
            '你的名字已经写进名册了。',
            '用的是钢笔，我们不打算划掉。',
            '',
            '箱子里的东西不多，够你撑过头几晚。城里每个人都是这么开始的，包括现在嗓门最大的那几位。',
            '',
            '夜里睡不着，就去聊天里说句话。总有人醒着。',
            '',
            '—— 城防办公室',
        ].join('\n'),
    );
}

/** A chapter and a military rank, with what it takes to get there. */
function reach(turn: Turn, pieceId: number, militaryRank: number): void {
    const { role, ref } = turn;
    role.pieceId = pieceId;
    role.CmdRole.militaryRank = militaryRank;
    role.privileges = ref.RefMgrmilitaryPrivilege.getRefAll()
        .filter(({ military }) => military <= militaryRank)
        .map(({ id }) => id);
    count(turn, enumCondition.cures, ref.RefMgrcureAida.getRefAll().length);
}

/**
 * The section of the defence line that is fought for, with the player's first heroes, and the level of the gun. The sleep pods
 * belong to the first hours: by then they are open.
 */
function holdLine(turn: Turn, sectionId: number, gunLevel: number): void {
    const { role } = turn;
    Object.assign(role.line, { sectionId, team: HEROES_IN_CITY.slice(0, LINE_PLACES) });
    role.gun.level = gunLevel;
    role.pods = Array.from({ length: podCount(turn) }, () => PodState.taken);
}

/** Stages of the hero relics that are cleared, battles for cities, and the merit that they have brought. */
function serve(turn: Turn, stages: number, battles: number, merit: number): void {
    for (let stage = 1; stage <= stages; stage++) turn.role.relic.stars[stage] = 5;
    count(turn, enumCondition.cityBattles, battles);
    grant(turn, [{ resId: roleProperty.achievement, number: merit }]);
    Object.assign(turn.role, { kills: 2 * merit, losses: merit });
}

/** Some of each item of a type. */
function give(turn: Turn, type: itemType, number: number): void {
    const items = turn.ref.RefMgritem.getTlRef('type', type)!;
    grant(
        turn,
        items.map(({ resId }) => ({ resId, number })),
    );
}

/** What the grades of soldiers take, some of each kind. */
const badges = ({ ref }: Turn, number: number): Goods[] =>
    ref.RefMgrsoldierGrade.getTlRef('grade', 1)!.map(({ consume }) => ({ resId: consume[0]!.resId, number }));

/** A hero as far as a player has brought him by then. */
function grow({ role }: Turn, heroId: number, level: number, grade: number, soldierGrade: number): void {
    const hero = role.CmdHero[heroId]!;
    Object.assign(hero, { level, grade });
    for (const row of hero.cmdHeroSoldierInfo) row.grade = soldierGrade;
}

/** Soldiers for all heroes, and room for more to be trained unless `share` is 1. */
function fillBarracks(turn: Turn, share = 1): void {
    const { ref, rights } = turn;
    for (const barracks of ref.RefMgrbuilding.getRefAll()) {
        const { soldierType: resId } = barracks;
        if (resId) grant(turn, [{ resId, number: share * barracksHold(barracks, rights) }]);
    }
}

/** The hero leads a march team, with all the soldiers that he can. */
function lead(turn: Turn, heroId: number): void {
    strengthen(turn, heroId);
    turn.role.heroesInWorld[heroId]!.formationIndex = 1;
    fillRanks(turn, heroId);
}
