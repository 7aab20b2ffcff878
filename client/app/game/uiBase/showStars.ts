import type { Com } from '#platform/ui/Com';
import type { CmdEquip } from '#protobuf/messages';
import { DI } from '#app/controller/DI';

/** How far a piece is forged, out of what it can become. */
export function showStars(
    stars: Com<'ui://英雄新/组件_装备_星级'>,
    { resId, quality }: Pick<CmdEquip, 'resId' | 'quality'>,
): void {
    const { suitQuality, commonId } = DI.Ref.RefMgrequip.getRef('resId', resId)!;
    stars.setSelectedPage('品质', String(suitQuality));
    stars.setSelectedPage('星级', String(quality));
    stars.setSelectedPage('上限', String(DI.Ref.RefMgrequip.getTlRef('commonId', commonId)!.length - 1));
}
