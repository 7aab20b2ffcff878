import { ToolSet } from '#framework/base/ToolSet';
import { StringUtil } from '#framework/utils/StringUtil';
import { FW } from '#framework/FW';
import type { CmdForceMailBattle, CmdHero, CmdNewScoutInfoBroMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { isAtCapital, MAIN_CITIES } from '#app/game/model/world/cityRules';

export interface News {
    text: string;
    isGood: boolean;
    /** The city that it is about. */
    cityId: number;
}

/** Something that has happened to a team: its text has room for who leads it, and for the city. */
type TeamEvent = News;

/** How a team was seen last. */
interface TeamState {
    /** The cities on its way, the last one its target; none while it stands. */
    way: readonly number[];
    cityId: number;
    soldiers: number;
    /** It defends the city where it stands. */
    isAttacked: boolean;
}

/** Milliseconds within which the same news of several teams count as one. */
const TOGETHER = 300;
/** So many wait while nobody can see them. */
const MOST = 5;

const words = (pattern: string, ...values: string[]): string => StringUtil.format(FW.G_W(pattern), ...values);
const cityName = (cityId: number): string => DI.Ref.RefMgrcity.getRef('id', cityId)?.name ?? '';

function battleNews({ isAtk, isWin, cityId }: CmdForceMailBattle): string {
    if (isAtk) return words(isWin ? '攻下了{0}' : '攻打{0}失败，英雄已回城', cityName(cityId));
    return words(isWin ? '守住了{0}' : '{0}失守，驻守的英雄已回城', cityName(cityId));
}

/** What has kept a team from its target; nothing when it is there, or at home as it wanted. */
function whyStopped(way: readonly number[], cityId: number): string | undefined {
    const { ModelMainWorldCity, ModelCaptialWar } = DI.ModelMgr;
    const at = cityId ? way.indexOf(cityId) : way.findIndex((id) => MAIN_CITIES.includes(id));
    if (at === way.length - 1) return undefined;
    if (cityId && DI.CacheMgr.getCmdWorldCity(cityId)?.state) return words('{0}在打仗', cityName(cityId));
    const target = DI.Ref.RefMgrcity.getRef('id', way.at(-1)!);
    if (isAtCapital(target?.cityType) && ModelCaptialWar.checkIsEnd()) return FW.G_W('争夺战已结束');
    const lost = way.slice(at + 1).find((id) => !ModelMainWorldCity.checkCityIsSelfForce(id));
    return lost === undefined ? undefined : words('{0}失守', cityName(lost));
}

/** What the player has yet to read about his battles and teams. It gathers on any screen; the right column shows it. */
export class NewsQueue {
    readonly rows: News[] = [];
    private readonly teams = new Map<number, TeamState>();
    private toolSet: ToolSet | undefined;
    private isStale = false;

    /** What has happened meanwhile is told as soon as the player enters. */
    enter(): void {
        DI.Net.addEvent('CmdNewScoutInfoBroMsg', this, this.popMailForceMailBattle);
    }

    afterEnterGame(): void {
        this.toolSet = ToolSet.createToolSet();
        for (const type of ['CmdMarch', 'CmdHero', 'CmdWorldCity'] as const) {
            DI.CacheMgr.setEventChange(type, this, this.onChange);
        }
        // What stands now is no news.
        this.toolSet.addDelay(0, this.look, this);
    }

    exit(): void {
        DI.Net.removeEvent('CmdNewScoutInfoBroMsg', this, this.popMailForceMailBattle);
        for (const type of ['CmdMarch', 'CmdHero', 'CmdWorldCity'] as const) {
            DI.CacheMgr.removeEventChange(type, this, this.onChange);
        }
        this.toolSet?.destroy();
        this.toolSet = undefined;
        this.isStale = false;
        this.rows.length = 0;
        this.teams.clear();
    }

    /** `shown`: rows at the front that the player is looking at. */
    trim(shown: number): void {
        const over = this.rows.length - shown - MOST;
        if (over > 0) this.rows.splice(shown, over);
    }

    /** Zombies that were cleared from a city are told of where the player has done so. */
    private popMailForceMailBattle({ cmdForceMailBattle: report }: CmdNewScoutInfoBroMsg): void {
        if (report.type) return;
        this.rows.push({ text: battleNews(report), isGood: report.isWin, cityId: report.cityId });
    }

    /** Once for all that happens together: heroes of one order arrive side by side. */
    private onChange(): void {
        if (this.isStale) return;
        this.isStale = true;
        this.toolSet?.addDelay(TOGETHER, this.look, this);
    }

    private look(): void {
        this.isStale = false;
        const events = new Map<string, TeamEvent & { names: string[] }>();
        for (const hero of DI.ModelMgr.ModelBattleFormation.getTlHeroFormation()) {
            const event = hero && this.follow(hero);
            if (!event) continue;
            const key = event.text + event.cityId;
            const { name } = DI.Ref.RefMgrhero.getRef('resId', hero.resId)!;
            events.set(key, { ...event, names: [...(events.get(key)?.names ?? []), FW.G_W(name)] });
        }
        for (const { text, isGood, cityId, names } of events.values()) {
            const who = names.length > 1 ? words('{0}等{1}人', names[0]!, String(names.length)) : names[0]!;
            this.rows.push({ text: words(text, who, cityName(cityId)), isGood, cityId });
        }
    }

    /** What has become of a team since it was seen last. */
    private follow(hero: CmdHero): TeamEvent | undefined {
        const { ModelHero, ModelMainWorldCity, ModelMarch } = DI.ModelMgr;
        const cityId = ModelMainWorldCity.getCmdHeroWorld(hero.resId)?.cityId ?? 0;
        const isOwnCity = ModelMainWorldCity.checkCityIsSelfForce(cityId);
        const now: TeamState = {
            way: ModelMarch.getHeroCmdMarch(hero)?.tlCityId ?? [],
            cityId,
            isAttacked: isOwnCity && !!DI.CacheMgr.getCmdWorldCity(cityId)?.state,
            soldiers: ModelHero.getHeroSoldierNumberAndArmyNumber(hero).number,
        };
        const before = this.teams.get(hero.resId);
        this.teams.set(hero.resId, now);
        if (!before) return undefined;
        if (before.way.length && !now.way.length) {
            const why = whyStopped(before.way, cityId);
            if (why)
                return { text: `${why}，${cityId ? '{0}的队伍停在了{1}' : '{0}的队伍回城了'}`, isGood: false, cityId };
            if (cityId) return { text: '{0}的队伍到达了{1}', isGood: true, cityId };
        }
        if (before.soldiers && !now.soldiers && before.cityId) {
            // Who has helped to win stays, though he is alone.
            const text = cityId ? '{0}的队伍打光了，等着补兵' : '{0}的队伍打光了，已经回城';
            return { text, isGood: false, cityId: before.cityId };
        }
        if (!before.isAttacked && now.isAttacked && before.cityId === cityId) {
            return { text: '{1}遭到进攻，你的英雄正在防守', isGood: false, cityId };
        }
        return undefined;
    }
}
