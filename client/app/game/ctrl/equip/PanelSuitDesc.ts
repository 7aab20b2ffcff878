/*
 * Shows the pieces of a suit by their places, and the bonuses that a number of them brings
 * together. Pieces come from the equipment table by `sameType`, bonuses from the suit table by the
 * same id; either may be missing and then counts as empty. Nothing here changes while the panel is
 * open.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { equipType } from '#app/generated/refGen/RefEnum';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { equipName } from './equipInWords';

interface SuitParams {
    /** The suit. */
    resId: number;
    /** How many pieces of it somebody wears; without it nothing is grey. */
    worn?: number;
}

const SLOTS = ['weapon', 'hat', 'jacket', 'pants', 'vehicle'] as const;

/** The pieces of a suit, and what several of them bring together. */
export class PanelSuitDesc extends GamePanel.of('ui://连续充值/组件_查看套装')<SuitParams> {
    static override readonly __cname = 'PanelSuitDesc';

    /**
     * Infinity reaches any number of pieces, so without `worn` each bonus shows as active.
     */
    override init({ resId, worn = Infinity }: SuitParams): void {
        const { com } = this;
        const pieces = DI.Ref.RefMgrequip.getTlRef('sameType', resId) ?? [];
        com.setSelectedPage('套装品质', String(pieces[0]?.suitQuality ?? 0) as '0');
        for (const slot of SLOTS) {
            // Takes the last row of the place in table order, so that order decides which piece
            // stands for it. A place without a row keeps what the design holds.
            const best = pieces.findLast(({ type }) => type === equipType[slot]);
            if (!best) continue;
            com.tm(`icon_${slot}`).url = best.icon;
            com.tm(`text_${slot}`).text = equipName(best.resId);
            com.tm(`btn_${slot}`).setClick(() => DI.CtrlMgr.CtrlEquip.openLayerEquipInfo(best.resId), this);
        }
        const bonuses = DI.Ref.RefMgrsuitDesc.getRef('resId', resId)?.property ?? [];
        com.tm('list').init(
            this,
            (_: number, row: Com<'ui://连续充值/组件_查看套装_行'>, { type, desc }: (typeof bonuses)[number]) => {
                // With 3 worn, a bonus for 2 pieces is active and one for 4 isn't.
                row.setSelectedPage('激活', worn >= type ? '是' : '否');
                row.tm('text_type').text = type + FW.G_W('件');
                row.tm('text_desc').text = desc;
            },
        );
        com.tm('list').update(bonuses, bonuses.length);
        com.toCenter();
    }
}

export const SuitDesc = GamePanelProxy.of('SuitDesc', PanelSuitDesc);
