import { ResourceMgr } from '#engine/ResourceMgr';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';

/** Draws where a stage is, and whose traces are found there. */
export function showScene(
    com: Com<'ui://英雄遗迹/组件_英雄遗迹_画面'>,
    { iconId, heroId }: RefRows['duplicateSection'],
): void {
    com.tm('icon').url = ResourceMgr.handlePath(iconId);
    com.tm('图片_英雄').url = DI.Ref.RefMgrhero.getRef('resId', heroId)!.icon;
}
