import type { Container, RenderGroup } from 'pixi.js';

/** The renderer's mark of what is visible, and everything around it in its group too. */
const SEEN = 7;

/** Whether anything that can be seen has changed since it was drawn. Groups are what is drawn apart: the stage and its layers. */
export function hasChanged(group: RenderGroup): boolean {
    if (group.structureDidChange) return true;
    const { childrenRenderablesToUpdate, childrenToUpdate } = group;
    if (isAnySeen(childrenRenderablesToUpdate)) return true;
    for (const depth in childrenToUpdate) if (isAnySeen(childrenToUpdate[depth]!)) return true;
    return group.renderGroupChildren.some((child) => child.root.globalDisplayStatus === SEEN && hasChanged(child));
}

function isAnySeen({ list, index }: { list: (Container | null)[]; index: number }): boolean {
    for (let i = 0; i < index; i++) if (list[i]!.globalDisplayStatus === SEEN) return true;
    return false;
}
