import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { DI } from '#app/controller/DI';
import { BattleSoldierIndex } from '#app/game/model/battle/battleRules';
import { openPlaces, rankForPlace } from '#app/game/model/duplicateArena/ladderRules';
import type { RefRows } from '#app/generated/refGen/RefBase';
import type { CmdBattleForce, CmdBattleHero, CmdBattleWrap } from '#protobuf/messages';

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

const say = (text: string, ...values: (string | number)[]): string => StringUtil.format(FW.G_W(text), ...values);
const mean = (list: readonly CmdBattleHero[], of: (hero: CmdBattleHero) => number): number =>
    list.reduce((sum, hero) => sum + of(hero), 0) / Math.max(list.length, 1);
const soldiers = ({ tlCmdBattleHeroSoldier: rows }: CmdBattleHero, part: 'life' | 'initLife'): number =>
    rows.reduce((sum, row) => sum + row[part], 0);

/** Why the player has lost, the worst first; nothing when others have fought. On the ladder his `rank` says how many heroes he may send. */
export function defeatReasons(
    wraps: readonly CmdBattleWrap[],
    roleId: number,
    isContest: boolean,
    rank?: number,
): DefeatReason[] {
    // Who has come in the middle doesn't know with whom it began.
    if ((wraps[0]?.cmdBattleBatch?.batchIndex ?? 1) > 1) return [];
    const isOwn = (hero: CmdBattleHero): boolean => hero.roleId === roleId;
    const hasOwn = ({ tlCmdBattleHero }: CmdBattleForce): boolean => tlCmdBattleHero.some(isOwn);
    const sides = wraps[0]?.tlCmdBattleForce ?? [];
    const side = sides.find(hasOwn)?.tlCmdBattleHero ?? [];
    const others = sides.find((one) => !hasOwn(one))?.tlCmdBattleHero ?? [];
    const own = side.filter(isOwn);
    if (!own.length) return [];
    const reasons: DefeatReason[] = [];

    const next = rank === undefined ? undefined : rankForPlace(rank, DI.Ref);
    if (next && side.length < others.length && side.length >= openPlaces(rank!, DI.Ref)) {
        const name = FW.G_W(DI.Ref.RefMgrmilitaryRank.getRef('id', next)!.name);
        const text = say('对方多{0}名英雄，军衔到{1}能再上一名', others.length - side.length, name);
        reasons.push({ kind: '军衔', text, goto: 'militaryrank' });
    } else if (side.length < others.length) {
        const text = isContest
            ? say('有{0}个位置没人上阵，那几场直接算输', others.length - side.length)
            : say('我方{0}名英雄，对方有{1}名', side.length, others.length);
        reasons.push({ kind: '空位', text, goto: 'zhaomu' });
    }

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

    const tired = wraps
        .flatMap(({ tlCmdBattleForce }) => tlCmdBattleForce.flatMap(({ tlCmdBattleHero }) => tlCmdBattleHero))
        .filter((hero) => isOwn(hero) && hero.pycha >= TIRED)
        .toSorted((a, b) => b.pycha - a.pycha)[0];
    if (tired) {
        const costs = DI.Ref.RefMgrgameConfig.getRef('key', 'pychaReduceRatio').value / 10;
        const name = DI.Ref.getRefNameById(tired.heroResId);
        const text = say('{0}连打{1}场，伤害少了{2}%，要有人换班', name, tired.pycha, costs * tired.pycha);
        reasons.push({ kind: '疲劳', text, goto: 'zhaomu' });
    }

    const stronger = isContest ? strongerRivals(wraps, isOwn) : strongerSide(own, others);
    if (stronger) reasons.push({ kind: '战力', text: stronger, goto: 'hero' });
    if (!reasons.length) reasons.push({ kind: '惜败', text: say('双方旗鼓相当，这次运气在对面'), goto: 'hero' });
    return reasons;
}

/** Where all fight in a row, the average counts. */
function strongerSide(own: readonly CmdBattleHero[], others: readonly CmdBattleHero[]): string {
    const [level, theirLevel] = [own, others].map((list) => Math.round(mean(list, ({ heroLevel }) => heroLevel)));
    if (theirLevel! >= level! + LEVELS) return say('对方英雄平均{0}级，你的{1}级', theirLevel!, level!);
    const [army, theirArmy] = [own, others].map((list) => Math.round(mean(list, (hero) => soldiers(hero, 'initLife'))));
    return theirArmy! >= TIMES * army! ? say('对方每名英雄能带{0}兵，你的{1}', theirArmy!, army!) : '';
}

/** Where place fights against place, strong heroes don't help the others. */
function strongerRivals(wraps: readonly CmdBattleWrap[], isOwn: (hero: CmdBattleHero) => boolean): string {
    const pairs = wraps.flatMap(({ cmdBattleBatch }) => {
        const pair = cmdBattleBatch?.tlCmdBattleForce.flatMap(({ tlCmdBattleHero }) => tlCmdBattleHero) ?? [];
        return pair.length === 2 ? [pair.toSorted((a, b) => Number(isOwn(b)) - Number(isOwn(a)))] : [];
    });
    const higher = pairs.filter(([own, other]) => other!.heroLevel >= own!.heroLevel + LEVELS).length;
    if (higher) return say('有{0}场，对方英雄高出{1}级以上', higher, LEVELS);
    const larger = pairs.filter(([own, other]) => soldiers(other!, 'initLife') >= TIMES * soldiers(own!, 'initLife'));
    return larger.length ? say('有{0}场，对方的兵多出一成以上', larger.length) : '';
}
