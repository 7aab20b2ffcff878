/*
 * Sets the builder that UIPackage.create calls for an item. makeCom and makeKid call each other
 * down the tree of packed children, with one maker for each kind of child. Components are finished
 * by complete in a separate step, which the builder takes for the outermost one and the holder for
 * those inside it. buildParts puts large parts into `ready` ahead of time, and the `use` maker
 * takes from there before it makes a new one.
 */
import { frameBudget } from '../stage/frameBudget';
import { Answers } from './Answers';
import { Bar } from './Bar';
import { Button } from './Button';
import { Clip } from './Clip';
import { Com } from './Com';
import { Controller } from './Controller';
import { Group } from './Group';
import { hooks } from './hooks';
import { List } from './list/List';
import { Loader } from './Loader';
import type { Obj } from './Obj';
import type {
    ClipKid,
    GroupKid,
    ImageKid,
    InputKid,
    ListKid,
    LoaderKid,
    PackedKid,
    ShapeKid,
    TextKid,
    UseKid,
} from './packed';
import { Picture } from './Picture';
import type { Plan } from './Plan';
import { Shape } from './Shape';
import { Slider } from './Slider';
import { Input } from './text/Input';
import { Text } from './text/Text';
import { Transition } from './Transition';
import { type ClipAsset, type Item, UIPackage } from './UIPackage';

/*
 * Makes components from their packed form. The class registered for the address is created first, then its children,
 * then its first pages are applied; the hooks come last, so that a subclass's own fields can't wipe what they set.
 */

/** Parts with so many objects are worth a turn of their own. */
const LARGE = 30;

const ROOTS = { com: Com, button: Button, bar: Bar, slider: Slider };

UIPackage.builder = (item) => {
    const obj = make(item);
    if (obj instanceof Com) complete(obj);
    return obj;
};

/** Parts that wait for the components which will be made of them. */
const ready = new Map<Item, Com[]>();

/** Builds the large parts of a component as frames have time. Whoever creates it next needs only put them together. */
export async function buildParts(address: string): Promise<void> {
    const item = UIPackage.item(address);
    if (item?.type === 'component') await buildPartsOf(item);
}

/**
 * Works from the inside out: the large parts within a part are ready before it, so makeCom takes
 * them from `ready` and this turn has only the rest to make. A part used three times is made three
 * times.
 */
async function buildPartsOf(item: Item): Promise<void> {
    for (const kid of planOf(item).com.kids) {
        const part = partOf(kid);
        // Nothing large is missed inside a part skipped here, since countOf includes the nested
        // parts.
        if (!part || countOf(part) < LARGE) continue;
        await buildPartsOf(part);
        await frameBudget.next();
        // Looked up only after the waits, during which the map may have changed.
        const parts = ready.get(part);
        if (parts) parts.push(makeCom(part));
        else ready.set(part, [makeCom(part)]);
    }
}

const planOf = (item: Item): Plan => item.pkg.getItemAsset(item) as Plan;

/**
 * Gives undefined for a child of another kind or an address without a component; countOf takes
 * such a child as one object.
 */
function partOf(kid: PackedKid): Item | undefined {
    const item = kid.t === 'use' ? UIPackage.item(kid.of) : undefined;
    return item?.type === 'component' ? item : undefined;
}

/** How many objects a component is made of. */
function countOf(item: Item): number {
    const plan = planOf(item);
    // Counted once and kept on the plan. The sum starts at 1 for the component itself: with two
    // pictures and a part of 4 objects it comes to 7.
    plan.count ??= plan.com.kids.reduce((sum, kid) => {
        const part = partOf(kid);
        return sum + (part ? countOf(part) : 1);
    }, 1);
    return plan.count;
}

/**
 * A component comes back not yet completed. Items that can't be shown by themselves, such as fonts
 * and atlases, give undefined.
 */
function make(item: Item): Obj | undefined {
    if (item.type === 'component') return makeCom(item);
    if (item.type === 'image') {
        const picture = new Picture(item.pkg.getItemAsset(item) as Picture['frame']);
        picture.setSize(picture.frame!.sourceWidth, picture.frame!.sourceHeight);
        return picture;
    }
    if (item.type !== 'movieclip') return undefined;
    const clip = new Clip();
    showClip(clip, item);
    clip.setSize(clip.frame!.sourceWidth, clip.frame!.sourceHeight);
    return clip;
}

function showClip(clip: Clip, item: Item): void {
    const { frames, ms } = item.pkg.getItemAsset(item) as ClipAsset;
    clip.setFrames(frames, ms);
}

/**
 * Not part of makeCom, because a nested component gets its size, place, title and pages only after
 * makeCom has returned it.
 */
function complete(com: Com): void {
    com.setupAfterAdd();
    com.keepBuilt();
}

function makeCom(item: Item): Com {
    const plan = planOf(item);
    const { com: packed } = plan;
    // A class registered for the address goes before the general one that `as` names.
    const com = new (UIPackage.typeOf(item) ?? ROOTS[packed.as])();
    com.url = item.address;
    com.setSize(packed.w, packed.h);
    com.opaque = packed.opaque ?? false;
    com.controllers = (packed.pages ?? []).map(([name, pages], at) => new Controller(com, at, name, pages));
    com.transitions = Object.entries(packed.motions ?? {}).map(([name, steps]) => new Transition(com, name, steps));

    // `kids` keeps the packed order: group members, holes and the plan's targets name a child by
    // its place in it.
    const kids = packed.kids.map((kid, at) => {
        const child = makeKid(kid, item);
        if (child instanceof Loader) child.setup_beforeAdd(packed.kids, at, `ui://${item.pkg.id}${item.id}`);
        child.kidIndex = at;
        child.auto = kid.auto ?? 0;
        return com.addChild(child);
    });
    // A second pass, because a group or a shape may name a child that comes later in the list.
    packed.kids.forEach((kid, at) => {
        if (kid.t === 'group') for (const member of kid.members) (kids[at] as Group).add(kids[member]!);
        if (kid.t === 'shape' && kid.hole !== undefined) (kids[at] as Shape).hole = kids[kid.hole];
    });
    if (plan.answers) {
        com.answers = new Answers(com, plan, kids);
        com.answers.start();
    }
    if (com instanceof Button || com instanceof Bar) com.setup(packed);
    // By now all siblings exist and this component's first pages are applied. Children made by
    // List aren't reached here; its maker completes them.
    packed.kids.forEach((kid, at) => {
        const child = kids[at];
        if (kid.t !== 'use' || !(child instanceof Com)) return;
        if (child instanceof Button) child.setup_afterAdd(packed.kids, at);
        complete(child);
    });
    return com;
}

function makeKid(kid: PackedKid, owner: Item): Obj {
    const obj = (makers[kid.t] as (kid: PackedKid, owner: Item) => Obj)(kid, owner);
    obj.name = kid.n ?? '';
    // Texts and components without a fixed size have made their own already.
    const own = kid.t === 'use' || kid.t === 'text' ? (kid.auto ?? 0) : 0;
    // Bit 1 of `auto` keeps the object's own width and bit 2 its own height: a text with `auto` 2
    // takes the packed width but keeps its height. Other kinds take both from the packed form.
    obj.setSize(own & 1 ? obj.width : kid.w, own & 2 ? obj.height : kid.h);
    if (kid.pivot) obj.setPivot(...kid.pivot);
    obj.setPosition(kid.x, kid.y);
    if (kid.scale !== undefined) obj.setScale(kid.scale);
    if (kid.rotation) obj.rotation = kid.rotation;
    // Compared with undefined, since an alpha of 0 has to be applied too.
    if (kid.alpha !== undefined) obj.alpha = kid.alpha;
    if (kid.order) obj.sortingOrder = kid.order;
    if (kid.touchable === false) obj.touchable = false;
    if (kid.grayed) obj.grayed = true;
    if (kid.hidden) obj.visible = false;
    return obj;
}

const makers = {
    // An address without a picture gives a Picture with no frame, so the child still exists and
    // keeps its number.
    image({ src, color }: ImageKid): Obj {
        const picture = new Picture(UIPackage.frame(src));
        if (color !== undefined) picture.color = color;
        return picture;
    },
    loader({ color, fit, focus }: LoaderKid): Obj {
        const loader = new Loader();
        if (color !== undefined) loader.color = color;
        if (fit) loader.fit = fit;
        if (focus !== undefined) loader.focus = focus;
        return loader;
    },
    clip({ src, color, times = -1 }: ClipKid): Obj {
        const clip = new Clip();
        const item = UIPackage.item(src);
        if (item?.type === 'movieclip') showClip(clip, item);
        else hooks.warn(`no clip at ${src}`);
        if (color !== undefined) clip.color = color;
        // Without `times` the clip plays with -1; a packed 0 leaves it unplayed.
        if (times) clip.play(times);
        return clip;
    },
    shape({ fill, fillAlpha, line = 0, lineSize = 0, radius }: ShapeKid): Obj {
        const shape = new Shape();
        // With a line but no fill, the fill is drawn with alpha 0, so only the outline shows. With
        // neither, nothing is drawn, but the shape still takes touches.
        if (fill !== undefined || lineSize) {
            shape.drawRect(lineSize, line, fill ?? 0, fill === undefined ? 0 : fillAlpha, radius);
        }
        return shape;
    },
    group(_: GroupKid): Obj {
        return new Group();
    },
    text(kid: TextKid): Obj {
        return new Text().setup(kid);
    },
    input(kid: InputKid): Obj {
        return new Input().setup(kid);
    },
    list(kid: ListKid, owner: Item): Obj {
        const list = new List().setup(kid);
        const rows = (kid.kids ?? []).map((row) => makeKid(row, owner) as Com);
        list.adopt(rows);
        // The rows belong to the list and not to `kids` in makeCom, whose last pass would miss
        // them.
        rows.forEach(complete);
        return list;
    },
    use({ of, title, icon, pages, value }: UseKid, owner: Item): Obj {
        const item = UIPackage.item(of);
        if (item?.type !== 'component') {
            hooks.error(`${owner.address}: no component at ${of}`);
            // An empty component takes the child's place, so that the numbers of the other
            // children stay right.
            return new Com();
        }
        // pop gives a part made ahead to one user only. Like a new one from makeCom it isn't
        // completed yet, so both go the same way from here.
        const com = ready.get(item)?.pop() ?? makeCom(item);
        if (title !== undefined) com.title = title;
        if (icon !== undefined) com.icon = icon;
        if (pages) com.look('pages', pages);
        if (value !== undefined) com.look('value', value);
        return com;
    },
};
