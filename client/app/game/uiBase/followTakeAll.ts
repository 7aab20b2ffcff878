import type { UIBase } from '#framework/layer/UIBase';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RedDotType } from '#app/game/redDot/RedDotType';

/**
 * Shows the button of `TakeAll` while one of these badges is lit. `take` sends one request, with `ALL` for the id, and shows
 * what came in one pop-up.
 */
export function followTakeAll(
    view: UIBase,
    com: Com,
    badges: readonly RedDotType[],
    take: () => Promise<unknown>,
): void {
    const draw = (): void => {
        const isReady = DI.ModelMgr.ModelRedDot.isLit(...badges);
        com.setSelectedPage('一键领取', isReady ? '有' : '无');
    };
    const onClick = async (): Promise<void> => {
        await take();
        if (!view.destroyed) draw();
    };
    com.tm('btn_takeAll').setClick(onClick, view);
    for (const kind of badges) DI.CtrlMgr.CtrlRedDot.listen(view, kind, draw);
}
