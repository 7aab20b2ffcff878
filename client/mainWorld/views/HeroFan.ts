/*
 * Shows up to six heads of heroes at a city, folded or open. `show` redraws them only when the
 * list has changed, and keeps the count and the first hero for later taps. A tap on folded heads
 * opens the fan, or with one hero goes straight to his team; a tap on a single head loads the team
 * editor and folds the fan. Whether it is open is kept in the page `展开` alone. `place` has to run
 * after a change of that page, the count or the zoom, as it reads all three.
 */
import { DI } from '#app/controller/DI';
import { byPower } from '#app/game/model/hero/heroRules';
import { CAPITAL, GATES } from '#app/game/model/world/cityRules';
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { CmdHero } from '#protobuf/messages';

const SIZE = 0.7;
/**
 * The component needs a child `item1`, `item2` and so on up to this number.
 */
const MOST = 6;
/** Large cities have their heroes farther from the middle. */
const PLACES = new Map<number, readonly [x: number, y: number]>([
    [CAPITAL, [120, 150]],
    [GATES.east, [160, 160]],
    [GATES.north, [80, 180]],
    [GATES.west, [-150, 150]],
    [GATES.south, [60, 200]],
]);
/** Pixels by which an open fan lies lower, by how many heroes it shows. */
const lowered = (count: number): number => (count === 2 ? 118 : count < MOST ? 50 : 0);

type Fan = Com<'ui://世界/组件_世界_英雄头像'>;

/** The heads of the player's heroes beside a city: together, or side by side once he has tapped them. */
export class HeroFan {
    private readonly com: Fan;
    /**
     * The heroes last drawn, as "resId.level" joined by commas. It starts empty, so a first call
     * without heroes changes nothing.
     */
    private shown = '';
    private count = 0;
    private first: CmdHero | undefined;

    constructor(
        parent: Com,
        private readonly cityId: number,
        private readonly item: { x: number; y: number },
        private zoom: number,
    ) {
        // The heads have no place yet: the first `show` with heroes, or `mapScale`, gives them
        // one.
        this.com = FW.FairyMgr.createCom('ui://世界/组件_世界_英雄头像')!.toParent(parent);
        const button = this.com.tm('按钮_空');
        // Stopped here, so that what lies above in the tree doesn't take the press as its own.
        button.setOn('touchBegin', (touch) => touch.stop(), this);
        button.setClick(this.onClickHeroCom, this);
    }

    /** The strongest first. */
    show(heroes: readonly CmdHero[]): void {
        // Equal power is settled by `resId`, so the order, and with it the key, stays the same
        // between calls. The cut comes after sorting: of eight heroes the two weakest are left
        // out.
        const sorted = heroes.toSorted((a, b) => byPower(a, b) || a.resId - b.resId).slice(0, MOST);
        const key = sorted.map(({ resId, level }) => `${resId}.${level}`).join();
        if (key === this.shown) return;
        this.shown = key;
        this.count = sorted.length;
        this.first = sorted[0];
        this.com.setSelectedPage('数量', String(this.count));
        // Without this, a fan that was open when the heroes dwindled to one would stay open.
        if (this.count === 1) this.com.setSelectedPage('展开', '否');
        for (const [i, hero] of sorted.entries()) {
            const item = this.com.tmone<Com<'ui://世界/组件_世界_英雄头像_英雄'>>(`item${i + 1}`);
            item.tm('com_item_hero').updateByCmdX(hero);
            const button = item.tm('按钮_空');
            // The items are used again at each redraw, so the old listener comes off before the
            // new one is set.
            button.removeOn('touchBegin');
            button.setOn('touchBegin', (touch) => touch.stop(), this);
            button.setClick(() => this.onClickHero(hero), this);
        }
        this.place();
    }

    private onClickHeroCom(): void {
        if (this.count === 1) return this.onClickHero(this.first);
        this.com.setSelectedPage('展开', '是');
        this.place();
    }

    private onClickHero(hero: CmdHero | undefined): void {
        const teams = DI.ModelMgr.ModelBattleFormation.getTlHeroFormation();
        // A hero in no team gives -1, which `Math.max` turns into the first team.
        const index = teams.findIndex(({ resId }) => resId === hero?.resId);
        DI.CtrlMgr.CtrlBattleFormation.battleFormationEditTeam.load(Math.max(index, 0));
        this.close();
    }

    close(): void {
        if (this.com.getSelectedPage('展开') === '否') return;
        this.com.setSelectedPage('展开', '否');
        this.place();
    }

    private place(): void {
        const { cityType } = DI.Ref.RefMgrcity.getRef('id', this.cityId)!;
        const [x, y] = PLACES.get(this.cityId) ?? DI.Ref.RefMgrcityType.getRef('type', cityType)!.headPos;
        // Works against the map's zoom, so the heads look equally large at any zoom: at 0.5 the
        // scale is 1.4.
        const size = SIZE / this.zoom;
        const lower = this.com.getSelectedPage('展开') === '是' ? lowered(this.count) : 0;
        // Only the y offset grows with the size. For the capital at zoom 1 the heads stand 120 to
        // the right and 150 * 0.7 = 105 down; an open fan of three lies 50 lower still.
        this.com.setScale(size).setPosition(this.item.x + x!, this.item.y + y! * size + lower);
    }

    setVisible(visible: boolean): void {
        this.com.visible = visible;
    }

    mapScale(scale: number): void {
        this.zoom = scale;
        this.place();
    }

    destroy(): void {
        this.com.destroy();
    }
}
