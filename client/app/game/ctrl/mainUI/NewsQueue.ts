import { ToolSet } from '#framework/base/ToolSet';
import { StringUtil } from '#framework/utils/StringUtil';
import { FW } from '#framework/FW';
import type { CmdForceMailBattle, CmdHero, CmdNewScoutInfoBroMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';

export interface News {
    text: string;
    isGood: boolean;
    /** The city that it is about. */
    cityId: number;
}

/** How a team was seen last. */
interface TeamState {
    isMarching: boolean;
    cityId: number;
    soldiers: number;
    /** It defends the city where it stands. */
    isAttacked: boolean;
}

/** So many wait while nobody can see them. */
const MOST = 5;

const words = (pattern: string, ...values: string[]): string => StringUtil.format(FW.G_W(pattern), ...values);
const cityName = (cityId: number): string => DI.Ref.RefMgrcity.getRef('id', cityId)?.name ?? '';

function battleNews({ isAtk, isWin, cityId }: CmdForceMailBattle): string {
    if (isAtk) return words(isWin ? '攻下了{0}' : '攻打{0}失败，英雄已回城', cityName(cityId));
    return words(isWin ? '守住了{0}' : '{0}失守，驻守的英雄已回城', cityName(cityId));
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
        this.onChange();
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

    /** Once for all records of a reply. */
    private onChange(): void {
        if (this.isStale) return;
        this.isStale = true;
        this.toolSet?.addDelay(0, () => {
            this.isStale = false;
            for (const hero of DI.ModelMgr.ModelBattleFormation.getTlHeroFormation()) if (hero) this.follow(hero);
        });
    }

    private follow(hero: CmdHero): void {
        const { ModelHero, ModelMainWorldCity, ModelMarch } = DI.ModelMgr;
        const cityId = ModelMainWorldCity.getCmdHeroWorld(hero.resId)?.cityId ?? 0;
        const isOwnCity = ModelMainWorldCity.checkCityIsSelfForce(cityId);
        const now: TeamState = {
            isMarching: ModelMarch.checkIsSelfHeroInMarch(hero),
            cityId,
            isAttacked: isOwnCity && !!DI.CacheMgr.getCmdWorldCity(cityId)?.state,
            soldiers: ModelHero.getHeroSoldierNumberAndArmyNumber(hero).number,
        };
        const before = this.teams.get(hero.resId);
        this.teams.set(hero.resId, now);
        if (!before) return;
        const { name } = DI.Ref.RefMgrhero.getRef('resId', hero.resId)!;
        if (before.isMarching && !now.isMarching && now.cityId) {
            const text = words('{0}的队伍到达了{1}', name, cityName(now.cityId));
            this.rows.push({ text, isGood: true, cityId: now.cityId });
        } else if (before.soldiers && !now.soldiers && before.cityId) {
            // Who has helped to win stays, though he is alone.
            const text = words(now.cityId ? '{0}的队伍打光了，等着补兵' : '{0}的队伍打光了，已经回城', name);
            this.rows.push({ text, isGood: false, cityId: before.cityId });
        } else if (!before.isAttacked && now.isAttacked && before.cityId === cityId) {
            const text = words('{0}遭到进攻，你的英雄正在防守', cityName(cityId));
            // Once for all who stand there.
            if (!this.rows.some((row) => row.text === text)) this.rows.push({ text, isGood: false, cityId });
        }
    }
}
