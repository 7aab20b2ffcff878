/*
 * Owns the panels around the map and brings them in, takes them out and hides them as groups. The
 * order of the load calls decides which panel lies above which, so the lists and the two load
 * methods have to keep the same sequence. Both maps share the common panels and differ in the top
 * right corner, the team panel and the place given to the bottom bar. Leaving either map unloads
 * the panels of both. The news queue follows the life cycle of this controller, and pointedAt
 * lasts until exit.
 */
import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { MainUIMainCityBuff } from './LayerMainUIMainCityBuff';
import { MainUITopRight, MainUITopRightWorld } from './LayerMainUITopRight';
import { MainUILeft } from './LayerMainUILeft';
import type { MainButton } from './mainButtons';
import { NewsQueue } from './NewsQueue';
import { AutoSoldierEdit } from './LayerAutoSoldierEdit';
import { MainUIBottom } from './LayerMainUIBottom';
import { MainUIBottomRDNum } from './LayerMainUIBottomRDNum';
import { MainUIChat } from './LayerMainChat';
import { MainUILeftBottom } from './LayerMainUILeftBottom';
import { MainUIPlayer } from './LayerMainUIPlayer';
import { MainUIRight } from './LayerMainUIRight';
import { MainUIRightTeam } from './LayerMainUIRightTeam';
import { MainUISeason } from './LayerMainUISeason';
import { MainUITask } from './LayerMainUITask';
import { MainUITips } from './LayerMainUITips';
import { MainUITop } from './LayerMainUITop';
import { MainUITopBG } from './LayerMainUITopBG';
import { MainUIWorldPattern } from './WorldPattern/LayerMainUIWorldPattern';

/** The panels around the map: one set in the city, one in the world. Those loaded later lie above the others. */
export class CtrlMainUI extends CtrlBehavior {
    static override readonly __cname = 'CtrlMainUI';

    readonly mainUILeft = this.createUI(MainUILeft);
    private readonly mainUIRight = this.createUI(MainUIRight);
    readonly mainUIBottom = this.createUI(MainUIBottom);
    readonly mainUIBottomRDNum = this.createUI(MainUIBottomRDNum);
    readonly mainUITop = this.createUI(MainUITop);
    private readonly mainUITopBG = this.createUI(MainUITopBG);
    private readonly mainUITopRight = this.createUI(MainUITopRight);
    readonly mainUIPlayer = this.createUI(MainUIPlayer);
    readonly mainUITask = this.createUI(MainUITask);
    private readonly mainUIChat = this.createUI(MainUIChat);
    readonly mainUIRightTeam = this.createUI(MainUIRightTeam);
    readonly mainUIMainCityBuff = this.createUI(MainUIMainCityBuff);
    private readonly mainUITopRightWorld = this.createUI(MainUITopRightWorld);
    readonly mainUILeftBottom = this.createUI(MainUILeftBottom);
    readonly mainUITip = this.createUI(MainUITips);
    readonly mainUISeason = this.createUI(MainUISeason);
    readonly mainUIWorldPattern = this.createUI(MainUIWorldPattern);
    readonly AutoSoldierEdit = this.createUI(AutoSoldierEdit);

    /**
     * Not a panel: it is driven by hand from enter, afterEnterGame and exit below.
     */
    readonly news = new NewsQueue();
    /** Buttons that something has pointed at before their time. */
    readonly pointedAt = new Set<MainButton>();

    /** What both sets have between their lowest and their highest panels. */
    private readonly common = [
        this.mainUIRight,
        this.mainUITopBG,
        this.mainUIPlayer,
        this.mainUIChat,
        this.mainUITask,
        this.mainUITop,
        this.mainUIBottomRDNum,
        this.mainUISeason,
    ];
    /** The set of the city. */
    private readonly city = [
        this.mainUILeft,
        this.mainUILeftBottom,
        this.mainUIBottom,
        this.mainUITopRight,
        ...this.common,
        this.mainUIWorldPattern,
    ];
    /** What the tutorial takes away where it needs room. */
    private readonly aside = [this.mainUILeft, this.mainUIRight, this.mainUILeftBottom, this.mainUITask];

    override enter(): void {
        this.news.enter();
    }
    override afterEnterGame(): void {
        this.news.afterEnterGame();
    }
    /**
     * Clearing the set matters because this object keeps it: without that, buttons pointed at
     * earlier would still count as pointed at after a new entry.
     */
    override exit(): void {
        this.news.exit();
        this.pointedAt.clear();
    }

    /**
     * Follows the order of the city list, but can't simply loop over it, since the bottom bar
     * needs to be told its place. It may be called while the panels are already there.
     */
    loadMainCityUI(): void {
        this.mainUILeft.load();
        this.mainUILeftBottom.load();
        this.mainUIBottom.loadMainCityBottom();
        this.mainUITopRight.load();
        for (const panel of this.common) panel.load();
        this.mainUIWorldPattern.load();
        DI.CtrlMgr.CtrlAudio.playMainCityBgm();
    }

    /**
     * The same sequence as in the city, with the world's own top right panel in the same position
     * and the team panel just below the world pattern.
     */
    loadworldUI(): void {
        this.mainUILeft.load();
        this.mainUILeftBottom.load();
        this.mainUIBottom.loadWorldBottom();
        this.mainUITopRightWorld.load();
        for (const panel of this.common) panel.load();
        this.mainUIRightTeam.load();
        this.mainUIWorldPattern.load();
        DI.CtrlMgr.CtrlAudio.playMainWorldBgm();
    }

    /** The city is left. */
    unloadMainUI(): void {
        // Takes the panels of both maps together, so the caller needn't know which set is loaded.
        for (const panel of [...this.city, this.mainUITopRightWorld, this.mainUIRightTeam]) panel.unload();
    }
    /** The world is left. */
    unloadWorldUI(): void {
        this.unloadMainUI();
    }

    /** Makes room on the map while the player deals with something there. */
    setMainUIVisible(visible: boolean): void {
        // Hides instead of unloading, so the panels keep their state and their place in the stack.
        // The buff panel is named separately because it isn't part of the city list.
        for (const panel of [...this.city, this.mainUIMainCityBuff]) panel.setVisible(visible);
    }

    guideHideMainUI(): void {
        for (const panel of this.aside) panel.unload();
    }
    /**
     * These panels were unloaded, not hidden, so they come back on top of the others, in the order
     * of the list.
     */
    guideShowMainUI(): void {
        for (const panel of this.aside) panel.load();
    }
}
