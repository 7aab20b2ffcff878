import type { Container } from 'pixi.js';

/** Gives a node drawing instructions of its own, or takes them away. */
export function drawApart(node: Container, isApart: boolean): void {
    if (isApart) return node.enableRenderGroup();
    const { renderGroup, parentRenderGroup } = node;
    // Off the stage the engine leaves the children with a group that others use, and end, from then on.
    if (renderGroup && !parentRenderGroup) renderGroup.removeChildren([...node.children]);
    node.disableRenderGroup();
}
