import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { DI } from '#app/controller/DI';
import { BattleSoldierIndex } from '#app/game/model/battle/battleRules';
import { openPlaces, rankForPlace } from '#app/game/model/duplicateArena/ladderRules';
import type { RefRows } from '#app/generated/refGen/RefBase';
import type { CmdBattleForce, CmdBattleHero, CmdBattleWrap } from '#protobuf/messages';
import type { BattleData } from './BattleData';

/** Something that was missing in a battle, and where the player finds it. */
export interface DefeatReason {
    readonly kind: '空位' | '军衔' | '兵种' | '兵力' | '疲劳' | '战力' | '惜败';
    readonly text: string;
    readonly goto: RefRows['goto']['key'];
    readonly tab?: string;
}

/** A smaller part of the soldiers than this counts as missing, and so many fights as tiring. */
const [FEW, TIRED] = [0.9, 3];
/** What the others have to be ahead by: levels, or times as many soldiers. */
const [LEVELS, TIMES] = [5, 1.1];
/** Who has a larger part of his soldiers left hasn't won by luck. */
const CLOSE = 0.4;

const say = (text: string, ...values: (string | number)[]): string => StringUtil.format(FW.G_W(text), ...values);
const mean = (list: readonly CmdBattleHero[], of: (hero: CmdBattleHero) => number): number =>
    list.reduce((sum, hero) => sum + of(hero), 0) / Math.max(list.length, 1);
const soldiers = ({ tlCmdBattleHeroSoldier: rows }: CmdBattleHero, part: 'life' | 'initLife'): number =>
    rows.reduce((sum, row) => sum + row[part], 0);

/**
 * Why the player has lost, the worst first; nothing when others have fought. Places fight against places where `isInBouts`; on
 * the ladder his `rank` says how many heroes he may send.
 */
export function defeatReasons(
    battleData: BattleData,
    roleId: number,
    isInBouts: boolean,
    rank?: number,
): DefeatReason[] {
    const { wraps } = battleData;
    const start = wraps.find(({ cmdBattleBatch }) => cmdBattleBatch) ?? wraps[0];
    const isOwn = (hero: CmdBattleHero): boolean => hero.roleId === roleId;
    const hasOwn = ({ tlCmdBattleHero }: CmdBattleForce): boolean => tlCmdBattleHero.some(isOwn);
    const sides = start?.tlCmdBattleForce ?? [];
    const side = sides.find(hasOwn)?.tlCmdBattleHero ?? [];
    const others = sides.find((one) => !hasOwn(one))?.tlCmdBattleHero ?? [];
    const own = side.filter(isOwn);
    if (!own.length) return [];
    // Who has come in the middle doesn't know with whom it began.
    const isWhole = (start!.cmdBattleBatch?.batchIndex ?? 1) === 1;
    const reasons = [
        isInBouts && drawn(battleData),
        isWhole && missingHeroes(side.length, others.length, isInBouts, rank),
        ...(isWhole ? missingSoldiers(own) : []),
        tired(wraps, isOwn),
        isWhole && (isInBouts ? strongerRivals(battleData) : strongerSide(own, others)),
    ].filter((reason) => !!reason);
    return reasons.length ? reasons : [howClose(battleData)];
}

/** As many places won as lost. */
function drawn({ tmBattleForce }: BattleData): DefeatReason | undefined {
    const [won, lost] = [...tmBattleForce.values()].map(({ armyNum }) => armyNum);
    if (won !== lost) return undefined;
    return { kind: '惜败', text: say('打成{0}:{0}，平局算挑战者输', won!), goto: 'hero' };
}

function missingHeroes(number: number, theirs: number, isInBouts: boolean, rank?: number): DefeatReason | undefined {
    if (number >= theirs) return undefined;
    const next = rank === undefined ? undefined : rankForPlace(rank, DI.Ref);
    if (next && number >= openPlaces(rank!, DI.Ref)) {
        const name = FW.G_W(DI.Ref.RefMgrmilitaryRank.getRef('id', next)!.name);
        const text = say('对方多{0}名英雄，军衔到{1}能再上一名', theirs - number, name);
        return { kind: '军衔', text, goto: 'militaryrank' };
    }
    const text = isInBouts
        ? say('有{0}个位置没人上阵，那几场直接算输', theirs - number)
        : say('我方{0}名英雄，对方有{1}名', number, theirs);
    return { kind: '空位', text, goto: 'zhaomu' };
}

function missingSoldiers(own: readonly CmdBattleHero[]): DefeatReason[] {
    const reasons: DefeatReason[] = [];
    const rows = own.flatMap(({ heroResId, tlCmdBattleHeroSoldier }) =>
        tlCmdBattleHeroSoldier.map((row) => ({ ...row, heroResId })),
    );
    const gone = rows.find(({ life }) => !life);
    if (gone) {
        const [hero, kind] = [gone.heroResId, gone.resId].map((id) => DI.Ref.getRefNameById(id));
        const place = gone.soldierIndex === BattleSoldierIndex.front ? FW.G_W('前军') : FW.G_W('后军');
        const text = say('{0}的{1}是空的，缺{2}', hero!, place, kind!);
        reasons.push({ kind: '兵种', text, goto: 'armyCamp', tab: String(gone.resId) });
    }
    const share = mean(own, (hero) => soldiers(hero, 'life')) / mean(own, (hero) => soldiers(hero, 'initLife'));
    if (share < FEW) {
        reasons.push({ kind: '兵力', text: say('出战时只带了{0}%的兵', Math.floor(100 * share)), goto: 'armyCamp' });
    }
    return reasons;
}

function tired(wraps: readonly CmdBattleWrap[], isOwn: (hero: CmdBattleHero) => boolean): DefeatReason | undefined {
    const [worst] = wraps
        .flatMap(({ tlCmdBattleForce }) => tlCmdBattleForce.flatMap(({ tlCmdBattleHero }) => tlCmdBattleHero))
        .filter((hero) => isOwn(hero) && hero.pycha >= TIRED)
        .toSorted((a, b) => b.pycha - a.pycha);
    if (!worst) return undefined;
    const costs = DI.Ref.RefMgrgameConfig.getRef('key', 'pychaReduceRatio').value / 10;
    const name = DI.Ref.getRefNameById(worst.heroResId);
    const text = say('{0}连打{1}场，伤害少了{2}%，要有人换班', name, worst.pycha, costs * worst.pycha);
    return { kind: '疲劳', text, goto: 'zhaomu' };
}

/** Nothing was missing: what the others have left tells whether it was luck. */
function howClose(battleData: BattleData): DefeatReason {
    const { brought, left } = battleData.tollOf(({ fightType }) => fightType === battleData.battleWinFightType);
    return left < CLOSE * brought
        ? { kind: '惜败', text: say('双方旗鼓相当，这次运气在对面'), goto: 'hero' }
        : ahead('对方打完还剩{0}名士兵', left);
}

const ahead = (text: string, ...values: number[]): DefeatReason => ({
    kind: '战力',
    text: say(text, ...values),
    goto: 'hero',
});

/** Where all fight in a row, the average counts. */
function strongerSide(own: readonly CmdBattleHero[], others: readonly CmdBattleHero[]): DefeatReason | undefined {
    const [level, theirLevel] = [own, others].map((list) => Math.round(mean(list, ({ heroLevel }) => heroLevel)));
    if (theirLevel! >= level! + LEVELS) return ahead('对方英雄平均{0}级，你的{1}级', theirLevel!, level!);
    const [army, theirArmy] = [own, others].map((list) => Math.round(mean(list, (hero) => soldiers(hero, 'initLife'))));
    return theirArmy! >= TIMES * army! ? ahead('对方每名英雄能带{0}兵，你的{1}', theirArmy!, army!) : undefined;
}

/** Where place fights against place, strong heroes don't help the others: only lost bouts count. */
function strongerRivals(battleData: BattleData): DefeatReason | undefined {
    const beaten = battleData.myFighters.filter((hero) => battleData.getStateOf(hero).isBeaten);
    const isBeaten = ({ roleId, heroResId }: CmdBattleHero): boolean =>
        beaten.some((hero) => hero.roleId === roleId && hero.heroResId === heroResId);
    const lost = battleData.wraps.flatMap(({ cmdBattleBatch }) => {
        const pair = cmdBattleBatch?.tlCmdBattleForce.flatMap(({ tlCmdBattleHero }) => tlCmdBattleHero) ?? [];
        const own = pair.find(isBeaten);
        return own ? [{ own, other: pair.find((hero) => hero !== own)! }] : [];
    });
    const higher = lost.filter(({ own, other }) => other.heroLevel >= own.heroLevel + LEVELS).length;
    if (higher) return ahead('有{0}场，对方英雄高出{1}级以上', higher, LEVELS);
    const larger = lost.filter(({ own, other }) => soldiers(other, 'initLife') >= TIMES * soldiers(own, 'initLife'));
    return larger.length ? ahead('有{0}场，对方的兵多出一成以上', larger.length) : undefined;
}
