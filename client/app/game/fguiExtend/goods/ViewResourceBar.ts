/*
 * Shows four amounts of the player's role and keeps them current. Being added to a parent
 * registers two listeners and fills the texts once; from then on a change of the cached role or an
 * `updateRes` event fills them again. Both ways end in `updateView`, which reads the role from the
 * cache and not from the event.
 */
import { ViewExtend } from '#framework/fgui/ViewExtend';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { Text } from '#platform/ui/text/Text';
import type { CmdRole } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';

/** So many have room beside the plus. */
const MOST_DIAMONDS = 100_000;
/**
 * Each name is both a key of the role and part of a child's name, as `gold` in
 * `text_gold_imgfont`, so a new one needs both.
 */
const FIELDS = ['gold', 'supplies', 'power', 'diamond'] as const;

/**
 * 99999 is still written in full; 100000 is the first to go through `narrowNum`.
 */
const diamondsBesidePlus = (diamonds: number): string =>
    diamonds < MOST_DIAMONDS ? String(diamonds) : BigNum.narrowNum(diamonds);

/** What the player has of the four things that everything costs. */
export class ViewResourceBar extends ViewExtend {
    static override readonly __cname = 'ViewResourceBar';

    override setupAfterAdd(): void {
        super.setupAfterAdd();
        DI.CacheMgr.setEventUpdate('CmdRole', this, this.onEventUpdate);
        DI.DIEvent.addEvent(DIEventType.updateRes, this, this.updateView);
        this.tmone<Com>('btn_add').visible = !DI.ModelMgr.ModelPublicData.isFuncHide('pay');
        this.updateView();
    }

    /** Handlers last as long as the stay in a parent. */
    override initByAddChild(): void {
        this.tmone<Com>('btn_add').setClick(this.onBtnAddClick, this);
    }

    private onEventUpdate(_: CmdRole, changed: Partial<CmdRole>): void {
        // `in` asks whether the key is there, not for its value, so gold that fell to 0 still
        // counts as changed.
        if (FIELDS.some((field) => field in changed)) this.updateView();
    }

    updateView(): void {
        const role = DI.CacheMgr.getCmdRole();
        // Without a cached role the texts stay as they are until a later event calls this again.
        if (!role) return;
        for (const field of FIELDS) {
            this.tmone<Text>(`text_${field}_imgfont`).text =
                field === 'diamond' ? diamondsBesidePlus(role.diamond) : BigNum.shortNum(role[field]);
        }
    }

    private onBtnAddClick(): void {
        DI.CtrlMgr.CtrlRecharge.openLayerRecharge();
    }
}
