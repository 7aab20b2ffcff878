/*
 * Builds and keeps the sprite of one march on a layer, with name, title, suit glow, soldiers and
 * dust hung on a single com. update() takes over the record, place() moves the sprite and turns
 * it, and raiseDust() switches the dust. Title, glow, soldiers and dust are rebuilt only on a
 * difference, so these can be called often. The soldiers appear with the first place(), as only
 * that knows the direction. If the com can't be created, these calls do nothing; destroy() gives
 * the parts back.
 */
import { DI } from '#app/controller/DI';
import { SUIT, WHOLE_SUIT } from '#app/game/model/equip/equipRules';
import type { MapPoint } from '#app/game/model/world/tileRules';
import { ScriptObject } from '#framework/base/ScriptObject';
import { FairyMgr } from '#framework/fgui/FairyMgr';
import type { Clip } from '#platform/ui/Clip';
import type { Com } from '#platform/ui/Com';
import type { CmdMarch } from '#protobuf/messages';

type Sprite = Com<'ui://行军队列/组件_通用_行军'>;

/** The four ways in which figures look on the map, up to the right first, in the order of the sprite's pages. */
export enum MarchDirection {
    /**
     * The numbers are indexes into PAGES, so both must keep the same order.
     */
    N,
    S,
    E,
    W,
}
const PAGES = ['N', 'S', 'E', 'W'] as const;

/** Cavalry rides. */
const CAVALRY = 500_002;
/** The leader and two of his soldiers, in steps along his way and across it. */
const PLACES = [
    [0, 0],
    [-30, -16],
    [-36, 18],
] as const;
const SIZE = 0.85;
/** Behind the last of them, and how steep roads lie on the map. */
const [DUST_AT, SLOPE] = [-34, 26.6];
const TITLE_SIZE = 0.8;

/** Somebody on the march as players see him: he leads some soldiers, and his name and title stand above. */
export class WorldMarch extends ScriptObject {
    static override readonly __cname = 'WorldMarch';
    private readonly com: Sprite | undefined;
    private readonly soldiers: Com[] = [];
    private title: Com | undefined;
    private dust: Com | undefined;
    /**
     * Kept for the dust, which may be raised long after the last turn.
     */
    private direction = MarchDirection.N;
    /**
     * Direction and kind of soldier last drawn. Empty at first, so the first place() is sure to
     * build the figures.
     */
    private look = '';
    private titleId = 0;
    private readonly glow: Com[] = [];
    private suit = '';

    constructor(march: CmdMarch, layer: Com, company = 1) {
        super();
        this.com = FairyMgr.instance.createCom('ui://行军队列/组件_通用_行军', 'pool');
        if (!this.com) return;
        this.com.touchable = false;
        // The pivot is the anchor too, so place() sets the point in the middle and four fifths
        // down on the road, not the upper left corner.
        this.com.setPivot(0.5, 0.8, true).toParent(layer);
        this.update(march, company);
    }

    /** What the record says of him, and how many walk with him. */
    update(march: CmdMarch, company: number): void {
        const { playerName, forceId, roleId, titleId = 0, sameType = 0 } = march;
        if (!this.com) return;
        const info = this.com.tm('heroInfo');
        info.tm('text_name').text = playerName;
        info.setSelectedPage('同行', company > 1 ? '有' : '无');
        info.tm('text_company').text = `×${company}`;
        info.setSelectedPage('阵营', String(forceId) as '1');
        info.setSelectedPage('自己', roleId === DI.CacheMgr.getCmdRole()?.id ? '是' : '否');
        this.updateHeroTitle(titleId);
        void this.updateSuit(sameType, march.super ? WHOLE_SUIT : SUIT);
    }

    /** His suit glows under him, and around him when it is whole. */
    private async updateSuit(sameType: number, pieces: number): Promise<void> {
        // The suit and its number of pieces make the key; 0 gives the empty text, which clears the
        // glow of an earlier suit.
        const suit = sameType ? `${sameType} ${pieces}` : '';
        if (suit === this.suit) return;
        this.suit = suit;
        this.clearGlow();
        const { down, up } = DI.Ref.RefMgrequipSuitEffect.getRef('sameType', sameType)?.marchEffect?.[pieces] ?? {};
        for (const [address, order] of [
            [down, 0],
            [up, 200],
        ] as const) {
            const glow = address && (await FairyMgr.instance.createComAsync(address, 'pool'));
            if (!glow) continue;
            // During the wait the figure may have gone or put on another suit. Then this glow
            // belongs to nobody and is given back, and a newer call sees to its own.
            if (this.destroyed || suit !== this.suit) return FairyMgr.instance.deleteObject(glow);
            // Soldiers stand at 84, 100 and 118 in the same node, so 0 lies under and 200 over all
            // of them.
            glow.sortingOrder = order;
            this.glow.push(glow.toParent(this.com!.tm('节点_士兵')));
            glow.transitions[0]?.play(undefined, -1);
        }
    }
    private clearGlow(): void {
        for (const one of this.glow.splice(0)) FairyMgr.instance.deleteObject(one);
    }

    updateHeroTitle(titleId: number): void {
        if (titleId === this.titleId || !this.com) return;
        this.titleId = titleId;
        FairyMgr.instance.deleteObject(this.title);
        this.title = undefined;
        if (!titleId) return;
        const title = FairyMgr.instance.createCom('ui://公用0组件/组件_英雄称号', 'pool');
        if (!title) return;
        title.updateByRefId(titleId);
        // Centred by the scaled width: 200 over a title of 100 gives (200 - 80) / 2 = 60.
        title.setScale(TITLE_SIZE).setPosition((this.com.width - TITLE_SIZE * title.width) / 2, -24);
        this.title = title.toParent(this.com);
    }

    place(at: MapPoint, ahead: MapPoint, heroResId: number): void {
        if (!this.com) return;
        this.com.setPosition(at.x, at.y);
        const [right, down] = [ahead.x >= at.x, ahead.y >= at.y];
        const { N, S, E, W } = MarchDirection;
        // Down is a growing y. Right and down make E, left and down S, right and up N, left and up
        // W; a point that doesn't move counts as E.
        this.updateDirection(down ? (right ? E : S) : right ? N : W, heroResId);
    }

    private updateDirection(direction: MarchDirection, heroResId: number): void {
        const isRider = DI.Ref.RefMgrhero.getRef('resId', heroResId)?.firstSoldierType === CAVALRY;
        const look = `${direction} ${isRider}`;
        if (look === this.look) return;
        this.look = look;
        this.direction = direction;
        this.turnDust();
        const { com } = this;
        com!.setSelectedPage('行军方向', PAGES[direction]);
        this.clearSoldiers();
        const isFront = direction === MarchDirection.S || direction === MarchDirection.E;
        const address = `ui://行军队列/com_${isFront ? '正面' : '背面'}_移动_${isRider ? '铁骑' : '漫游者'}`;
        // Figures are drawn walking down to the left, or up to the right.
        const isMirrored = direction === MarchDirection.E || direction === MarchDirection.W;
        const way = direction === MarchDirection.E || direction === MarchDirection.N ? 1 : -1;
        for (const [along, across] of PLACES) {
            const soldier = FairyMgr.instance.createCom(address, 'pool') as Com | undefined;
            if (!soldier) continue;
            const clip = soldier.tmone<Clip>('ani_0');
            clip.play(-1);
            // Each starts at a random moment of the clip, so they don't step in time.
            clip.advance(Math.random() * clip.length);
            soldier
                .setPivot(0.5, 0.69, true)
                .setScale(isMirrored ? -SIZE : SIZE, SIZE)
                .setPosition(way * along, across + (isFront ? -1 : 1) * 0.4 * along);
            soldier.sortingOrder = 100 + across;
            this.soldiers.push(soldier.toParent(com!.tm('节点_士兵')));
        }
    }

    /** Of many only some do. */
    raiseDust(isRaised: boolean): void {
        if (isRaised === !!this.dust || !this.com) return;
        FairyMgr.instance.deleteObject(this.dust);
        this.dust = isRaised ? FairyMgr.instance.createCom('ui://行军队列/组件_行军_扬尘', 'pool') : undefined;
        this.dust?.toParent(this.com.tm('节点_士兵'));
        this.turnDust();
    }
    /** It lies along the road behind them. */
    private turnDust(): void {
        if (!this.dust) return;
        const { N, E, S } = MarchDirection;
        const way = this.direction === E || this.direction === N ? 1 : -1;
        const down = this.direction === E || this.direction === S ? 1 : -1;
        // E gives x -34, y -17 and 26.6 degrees; N gives -34, 17 and -26.6. To the left the dust
        // is mirrored, and both x and angle change sign: S has 34, -17 and -26.6.
        this.dust.setScale(way, 1).setPosition(way * DUST_AT, (down * DUST_AT) / 2).rotation = way * down * SLOPE;
    }

    private clearSoldiers(): void {
        for (const soldier of this.soldiers.splice(0)) {
            soldier.tmone<Clip>('ani_0').stop();
            FairyMgr.instance.deleteObject(soldier);
        }
    }

    /**
     * Parts go before the com that holds them. A glow still loading is dealt with in updateSuit()
     * once it arrives.
     */
    override destroy(): void {
        this.clearSoldiers();
        this.clearGlow();
        FairyMgr.instance.deleteObject(this.dust);
        FairyMgr.instance.deleteObject(this.title);
        FairyMgr.instance.deleteObject(this.com);
        super.destroy();
    }
}
