import type { Texture } from 'pixi.js';
import type { Com } from './Com';
import { Frame } from './Frame';
import { hooks } from './hooks';
import type { Obj } from './Obj';
import type { PackedAtlas, PackedFrame, PackedItem, PackedPackage } from './packed';
import { Plan } from './Plan';

const NAME_ADDRESS = /^ui:\/\/([^/]+)\/(.+)$/;
const ID_ADDRESS = /^ui:\/\/([a-z0-9]{8})([a-z0-9]+)$/;

/** An item of a loaded package, with what has been made of it. */
export class Item {
    readonly id: string;
    readonly name: string;
    readonly type: PackedItem['type'];
    private asset: unknown;

    constructor(
        readonly packed: PackedItem,
        readonly pkg: UIPackage,
    ) {
        this.id = packed.id;
        this.name = packed.name;
        this.type = packed.type;
    }

    get file(): string | undefined {
        return (this.packed as Partial<PackedAtlas>).file;
    }
    get address(): string {
        return `ui://${this.pkg.name}/${this.name}`;
    }

    /** What the item is made of, made once. */
    once<T>(make: () => T): T {
        return (this.asset ??= make()) as T;
    }
}

/** A movie clip's frames, ready to be shown. */
export interface ClipAsset {
    frames: Frame[];
    ms: number;
}

/** The characters of a picture font. */
export interface FontAsset {
    size: number;
    glyphs: Map<string, { frame: Frame; advance: number }>;
}

const packages = new Map<string, UIPackage>();
const types = new Map<string, new () => Com>();
const atlases = new Map<string, Texture>();
/** Atlas pixels to a design pixel, by the atlas's file. */
const scales = new Map<string, number>();
/** Frames whose atlas is still on its way, by the atlas's file. */
const waiting = new Map<string, Frame[]>();

/** A package of components and pictures, addressed by "ui://package/item" or "ui://<package id><item id>". */
export class UIPackage {
    /** Builds an object from an item; the builder of components sets it. */
    static builder: (item: Item) => Obj | undefined;

    readonly id: string;
    readonly name: string;
    readonly atlases: readonly Item[];
    private readonly byName = new Map<string, Item>();
    private readonly byId = new Map<string, Item>();

    private constructor({ id, name, items }: PackedPackage) {
        this.id = id;
        this.name = name;
        for (const packed of items) {
            const item = new Item(packed, this);
            this.byName.set(item.name, item);
            this.byId.set(item.id, item);
            if (packed.type === 'atlas') scales.set(packed.file, packed.scale);
        }
        this.atlases = [...this.items].filter(({ type }) => type === 'atlas');
    }

    /** Takes the place of a package of the same name: an edited layout shows from its next building on. */
    static add(description: object): UIPackage {
        const added = new UIPackage(description as PackedPackage);
        packages.set(added.name, added);
        packages.set(added.id, added);
        return added;
    }

    static remove(name: string): void {
        const removed = packages.get(name);
        if (!removed) return;
        packages.delete(removed.name);
        packages.delete(removed.id);
        for (const { file } of removed.byName.values()) {
            if (!file) continue;
            atlases.delete(file);
            waiting.delete(file);
        }
    }

    static get(nameOrId: string): UIPackage | undefined {
        return packages.get(nameOrId);
    }

    static item(address: string): Item | undefined {
        const byName = NAME_ADDRESS.exec(address);
        if (byName) return packages.get(byName[1]!)?.byName.get(byName[2]!);
        const byId = ID_ADDRESS.exec(address);
        return byId ? packages.get(byId[1]!)?.byId.get(byId[2]!) : undefined;
    }

    /** Builds the component, picture or clip at once; its pictures may still be on their way. */
    static create(address: string): Obj | undefined {
        const item = UIPackage.item(address);
        return item && UIPackage.builder(item);
    }

    /** Components of this address are built as instances of this class, inside layouts too. */
    static register(address: string | string[], type: new () => Com): void {
        for (const one of [address].flat()) types.set(one, type);
    }
    static typeOf(item: Item): (new () => Com) | undefined {
        return types.get(item.address);
    }

    /** A picture by its address. */
    static frame(address: string): Frame | undefined {
        const item = UIPackage.item(address);
        if (item?.type === 'image') return item.pkg.getItemAsset(item) as Frame;
        if (address) hooks.warn(`no picture at ${address}`);
        return undefined;
    }

    /** An atlas has been loaded: pictures cut from it show from now on. */
    static atlasLoaded(file: string, texture: Texture): void {
        texture.source.resolution = scales.get(file) ?? 1;
        atlases.set(file, texture);
        for (const frame of waiting.get(file) ?? []) frame.texture = texture;
        waiting.delete(file);
    }

    get items(): Iterable<Item> {
        return this.byName.values();
    }

    /** A component's plan, a picture's frame, a clip's frames, a font's characters, an atlas's texture. */
    getItemAsset(item: Item): unknown {
        const { packed } = item;
        if (packed.type === 'component') return item.once(() => new Plan(packed.com));
        if (packed.type === 'image') return item.once(() => this.frameOf(packed, packed.insets));
        if (packed.type === 'movieclip') {
            return item.once((): ClipAsset => ({
                frames: packed.frames.map((frame) => this.frameOf(frame)),
                ms: packed.ms,
            }));
        }
        if (packed.type === 'font') {
            return item.once((): FontAsset => {
                const glyphs = Object.entries(packed.glyphs).map(
                    ([char, glyph]) => [char, { frame: this.frameOf(glyph), advance: glyph.advance }] as const,
                );
                return { size: packed.size, glyphs: new Map(glyphs) };
            });
        }
        return packed.type === 'atlas' ? atlases.get(packed.file) : packed.file;
    }

    private frameOf({ atlas, rect, rotated, offset, sourceSize }: PackedFrame, insets?: number[]): Frame {
        const { file, scale } = this.byName.get(atlas)!.packed as PackedAtlas;
        const frame = new Frame({
            rect: rect.map((length) => length / scale),
            rotated,
            offset: offset?.map((length) => length / scale),
            sourceSize: sourceSize?.map((length) => length / scale),
            insets,
        });
        const texture = atlases.get(file);
        if (texture) frame.texture = texture;
        else waiting.set(file, [...(waiting.get(file) ?? []), frame]);
        return frame;
    }
}
