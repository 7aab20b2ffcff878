import { FW } from '#framework/FW';
import type { UIBase } from '#framework/layer/UIBase';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';

/** Where a suit glows: under whoever wears it, and around him. */
interface Places {
    down: Com<'ui://活动/组件_活动_特效节点'>;
    up: Com<'ui://活动/组件_活动_特效节点'>;
}

/** Shows how a suit glows with so many pieces, in place of the one before; suit 0 for none. */
export async function showSuitGlow(view: UIBase, { down, up }: Places, suitId: number, pieces: 3 | 5): Promise<void> {
    const glow = DI.Ref.RefMgrequipSuitEffect.getRef('sameType', suitId)?.marchEffect?.[pieces];
    await Promise.all([put(view, down.tm('effect_node'), glow?.down), put(view, up.tm('effect_node'), glow?.up)]);
}

/** Shows something that moves by itself in place of whatever is there; '' for nothing. */
export async function put(view: UIBase, node: Com, address = ''): Promise<void> {
    if (node.getUserData('glow') === address) return;
    node.setUserData('glow', address);
    while (node.numChildren) FW.FairyMgr.deleteObject(node.getChildAt(0));
    const glow = address && (await FW.FairyMgr.createComAsync(address));
    if (!glow) return;
    if (view.destroyed || node.getUserData('glow') !== address) return FW.FairyMgr.deleteObject(glow);
    glow.toParent(node);
    glow.transitions[0]?.play(undefined, -1);
}
