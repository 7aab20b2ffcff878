/*
 * Runs the bar at the lower edge for both maps. The proxy is loaded with a place, which picks the
 * page for the city or the world. On opening, the layer connects its buttons to the tables of
 * targets and badges; after that it looks again at which buttons may show, and at which income
 * waits to be collected. Taking in a new source of income means adding an entry to COLLECTS, with
 * a picture that exists in the UI package.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';
import { LOOK_AGAIN, showButtons } from './mainButtons';

/** The map that the player looks at. */
type Place = '主城' | '世界';

export class MainUIBottom extends GameLayerUIProxy<Place> {
    static override readonly __cname = 'MainUIBottom';
    getUIClass() {
        return LayerMainUIBottom;
    }

    loadMainCityBottom(): void {
        this.loadFor('主城');
    }
    loadWorldBottom(): void {
        this.loadFor('世界');
    }
    private loadFor(place: Place): void {
        // When load gives nothing back, the place is handed to the panel through refreshUI
        // instead, so going from one map to the other still switches the page.
        if (!this.load(place)) this.refreshUI(place);
    }
}

/**
 * Returns the handler, so DI.CtrlMgr is looked up at the tap and not while this module loads.
 */
const goto = (key: RefRows['goto']['key']) => (): void => DI.CtrlMgr.CtrlGoto.gotoFunction(key);

/** What each button opens. */
const BUTTONS: Readonly<Record<string, () => void>> = {
    按钮_功能_英雄: goto('hero'),
    按钮_功能_背包: () => DI.CtrlMgr.CtrlBag.BagMain.load(),
    按钮_功能_阵营: goto('force'),
    按钮_功能_宝箱: goto('chest'),
    按钮_功能_征战: () => DI.CtrlMgr.CtrlCampaign.openLayerDuplicate(),
    按钮_功能_副本: () => DI.CtrlMgr.getCtrlBattlePVE((line) => void line.showBattlePVE()),
    按钮_世界: goto('world'),
    按钮_主城: goto('mainCity'),
};

/**
 * 副本 has no entry here; its badge hangs on the button of the same name in LayerMainUIBottomRDNum.
 */
const BADGES: readonly [button: string, badge: RedDotType][] = [
    ['按钮_功能_英雄', RedDotType.RDHeroAll],
    ['按钮_功能_背包', RedDotType.RDBagAll],
    ['按钮_功能_阵营', RedDotType.RDForceAll],
    ['按钮_功能_宝箱', RedDotType.RDPveBoxAll],
    ['按钮_功能_征战', RedDotType.RDCorpseAll],
];

/** Income that may wait to be taken, and where that is done. */
const COLLECTS = [
    {
        url: 'ui://主界面/按钮_功能_征收',
        // A function, so the model is asked anew at each check and not once when the table is
        // built.
        isWaiting: () => DI.ModelMgr.ModelCanlendar.isPushReceiveBtn,
        open: () => DI.CtrlMgr.CtrlCanlendar.canlendar.load({ needoHarventClick: true }),
    },
    {
        url: 'ui://主界面/按钮_功能_防线',
        isWaiting: () => DI.ModelMgr.ModelPve.isPushReceiveBtn,
        open: () => DI.CtrlMgr.CtrlPve.openLayerPveHangReward(),
    },
    {
        url: 'ui://主界面/按钮_功能_城建',
        isWaiting: () => DI.ModelMgr.ModelBuilding.subBuildingProduce.isPushReceiveBtn,
        open: () => DI.CtrlMgr.CtrlMainCity.mainCityBuildingProfitTip.load(),
    },
];
type Collect = (typeof COLLECTS)[number];

/** The bar at the lower edge: the way to heroes, bag, force, boxes, campaigns, defence line and the other map. */
export class LayerMainUIBottom extends GameLayerUI.of('ui://主界面/组件_下UI')<Place> {
    static override readonly __cname = 'LayerMainUIBottom';
    /**
     * What the list was last drawn with, kept for the comparison in update.
     */
    private shown: Collect[] = [];

    override init(place: Place): void {
        const { com } = this;
        for (const [name, open] of Object.entries(BUTTONS)) com.tm(name).setClick(open, this);
        for (const [name, badge] of BADGES) DI.CtrlMgr.CtrlRedDot.follow(this, com.tm(name), badge);
        DI.CtrlMgr.CtrlRedDot.listen(this, RedDotType.RDZhengZhanEffect, () => this.updateZhengZhanEffect());
        // The last function picks the picture for a row from its entry, so each source of income
        // brings its own button.
        com.tm('list').init(this, this.renderListItem, this.clickItem, (_, { url }: Collect) => url);
        // Called by hand so that the right buttons show from the start, without waiting for the
        // first interval.
        this.updateLaterTime();
        this.refreshUI(place);
    }

    override updateLaterTimeMax = LOOK_AGAIN;
    override updateLaterTime(): void {
        // 副本 isn't in the list, so it shows however far the player has come.
        showButtons(this.com, ['英雄', '背包', '阵营', '宝箱', '征战', '世界']);
    }

    override refreshUI(place: Place): void {
        this.com.setSelectedPage('地图', place);
    }

    /** Something goes on among the campaigns that nobody should miss. */
    private updateZhengZhanEffect(): void {
        const isLit = DI.ModelMgr.ModelRedDot.isLit(RedDotType.RDZhengZhanEffect);
        this.com.tm('按钮_功能_征战').setSelectedPage('特效', isLit ? '有' : '无');
    }

    /** Things fly here on their way into the boxes. */
    getBagCom(): Com {
        return this.com.tm('按钮_功能_宝箱');
    }

    override update(): void {
        const waiting = COLLECTS.filter(({ isWaiting }) => isWaiting());
        // The entries are the same objects each time, so comparing them by identity is enough. The
        // length alone wouldn't do: if 征收 goes as 城建 comes, there is still one row, but a
        // different one. Without this early return the list would be rebuilt at each update.
        if (waiting.length === this.shown.length && waiting.every((one, i) => one === this.shown[i])) return;
        this.shown = waiting;
        // The page index equals the number of rows, from 0 to the length of COLLECTS, so a further
        // entry there needs a further page.
        this.com.setSelectedIndex('size', waiting.length);
        this.com.tm('list').update(waiting);
    }

    private renderListItem(_: number, item: Com<'ui://主界面/按钮_功能_征收'>): void {
        item.tmt('t0').play(undefined, -1);
    }

    /**
     * The row's data is the entry itself, so no lookup by index is needed, even if the waiting
     * list has changed since.
     */
    private clickItem(_: number, _item: Com, { open }: Collect): void {
        open();
    }
}
