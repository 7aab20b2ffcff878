import { Com } from '#platform/ui/Com';

/** The layer of that name in another one, made when it is first asked for: all parts of one kind lie in it, in one order. */
export function layerOf(parent: Com, name: string, order: number): Com {
    const known = parent.getChild(name) as Com | undefined;
    if (known) return known;
    const layer = new Com().setSize(parent.width, parent.height);
    layer.name = name;
    layer.sortingOrder = order;
    return parent.addChild(layer);
}
