/*
 * Lets the player choose a title and put it on one hero or take it off him. `heroId` stays as it
 * was opened, while `titleId` is the title selected in the list, which needn't be the one worn.
 * Selecting, changed records and a timer all lead to updateView, which sorts and draws the list
 * and sets the state of the buttons. Both requests run through change, which reports the
 * difference in power.
 */
import { inColor } from '#app/game/uiBase/inColor';
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RequestHeroTitleDown, RequestHeroTitleUp } from '#app/generated/requestMsg/RequestHeroMsg';
import { TimeUtil } from '#app/utils/TimeUtil';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

type Title = RefRows['title'];

/** All titles: those that the player has can be put on the hero whose id this is opened with. Follows their records. */
export class LayerHeroTitle extends GameLayer.of('ui://英雄新/组件_英雄_称号')<number> {
    static override readonly __cname = 'LayerHeroTitle';
    private heroId = 0;
    private titleId = 0;

    override init(heroId: number): void {
        const { com } = this;
        this.heroId = heroId;
        // A titleId of 0 means that he wears none, so the first of the sorted titles is selected.
        // The hero has to be one of the player's.
        this.titleId = DI.CacheMgr.getCmdHero(heroId)!.titleId || this.titles[0]!.resId;
        com.tm('list').initVirtualList(this, this.drawTitle, (_, __, { resId }: Title) => {
            this.titleId = resId;
            this.updateView();
        });
        com.tm('按钮_穿戴').setClick(this.wear, this);
        com.tm('按钮_卸下').setClick(this.takeOff, this);
        com.tm('按钮_前往').setClick(this.goThere, this);
        followRecords(this, ['CmdTitle', 'CmdHero'], this.updateView);
        // What has expired looks so at once.
        this.toolSet.addTimer(1000, this.updateView, this);
        this.updateView();
    }

    /** Those that the player has come first, then the best. */
    private get titles(): readonly Title[] {
        const { ModelHero } = DI.ModelMgr;
        const isOwned = ({ resId }: Title): number => Number(ModelHero.checkIsTitleActive(resId));
        // Owning outweighs quality: an owned title of quality 2 stands before a missing one of
        // quality 5. toSorted makes a new array, so the order of the tables' own list isn't
        // disturbed.
        return DI.Ref.RefMgrtitle.getRefAll().toSorted((a, b) => isOwned(b) - isOwned(a) || b.quality - a.quality);
    }

    private updateView(): void {
        const { com, titleId, heroId } = this;
        com.tm('list').update(this.titles);
        const isOwned = DI.ModelMgr.ModelHero.checkIsTitleActive(titleId);
        // Compared with this very hero: a title on another one can still be put on here, though
        // its row in the list says that it is worn.
        const isWorn = isOwned && DI.CacheMgr.getCmdTitle(titleId)!.heroId === heroId;
        com.setSelectedPage('状态', isWorn ? '已穿戴' : isOwned ? '可穿戴' : '未获得');
    }

    private drawTitle(_: number, item: Com<'ui://英雄新/组件_英雄_称号_行'>, { resId, desc }: Title): void {
        // False for a title that isn't active, even if a record of it remains; the rest of the row
        // then draws it as missing.
        const title = DI.ModelMgr.ModelHero.checkIsTitleActive(resId) && DI.CacheMgr.getCmdTitle(resId);
        item.setSelectedPage('选中', resId === this.titleId ? '是' : '否');
        item.setSelectedPage('状态', !title ? '未获得' : title.heroId ? '已穿戴' : '可穿戴');
        item.tm('组件_英雄称号').updateByRefId(resId);
        item.tm('text_attribute').text = desc;
        item.tm('文本_有效期').text = title
            ? TimeUtil.timeSec2HMSStr7((title.endTime - TimeUtil.now()) / 1000)
            : FW.G_W('未获得');
        if (title && title.heroId) {
            const { name, quality } = DI.Ref.RefMgrhero.getRef('resId', title.heroId)!;
            const { color } = DI.Ref.RefMgrresheroquality.getRef('quality', quality)!;
            item.tm('文本_佩戴者').text = inColor(color, name);
        }
    }

    private wear(): void {
        const { heroId: heroResId, titleId } = this;
        void this.change(async () => {
            // The reply is handed on, because change shows its tip only when there is one.
            const reply = await this.ask(RequestHeroTitleUp, { heroResId, titleId });
            if (reply) FW.playSound('wear');
            return reply;
        });
    }

    private takeOff(): void {
        const { heroId: heroResId } = this;
        void this.change(() => this.ask(RequestHeroTitleDown, { heroResId }));
    }

    /** The player reads by how much the hero's power has changed. */
    private async change(request: () => Promise<object | null>): Promise<void> {
        // Reads the cache at each call. The second reading relies on the hero's record being up to
        // date when the request resolves.
        const power = (): string => DI.CacheMgr.getCmdHero(this.heroId)!.infactPower;
        const before = power();
        const reply = await request();
        // Power is a string that may be too long for an exact number, hence BigInt. The difference
        // may be negative: from "1200" to "1000" gives "-200".
        if (reply) DI.CtrlMgr.CtrlTip.showHeroPowerAddTips(String(BigInt(power()) - BigInt(before)));
    }

    private goThere(): void {
        DI.CtrlMgr.CtrlGoto.gotoFunction(DI.Ref.RefMgrtitle.getRef('resId', this.titleId)!.gotoKey);
    }
}

export const HeroTitle = GameLayerProxy.of('HeroTitle', LayerHeroTitle);
