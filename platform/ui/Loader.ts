import { Graphics } from 'pixi.js';
import { Clip } from './Clip';
import { type Color, toColor } from './color';
import { Com } from './Com';
import type { Frame } from './Frame';
import { hooks } from './hooks';
import type { Obj } from './Obj';
import type { LoaderKid, LookAttribute } from './packed';
import { Picture } from './Picture';
import { UIPackage } from './UIPackage';

/** Shows whatever its address names: a picture, a clip or a component of a package, or a picture file. */
export class Loader extends Com {
    private tint = 0xffffff;
    private fitting: LoaderKid['fit'] = 'inside';
    /** Of what is cut off from a picture, this share goes at the left and at the top. */
    focus: [x: number, y: number] = [0.5, 0.5];
    /** There while a picture that covers the loader is larger. */
    private edge: Graphics | undefined;

    /** "ui://..." or a resource path; '' clears. */
    override get url(): string {
        return this.address;
    }
    override set url(address: string) {
        const before = this.address;
        if (address === before) return;
        this.address = address ?? '';
        if (this.address) hooks.hold(this.address);
        if (before) hooks.letGo(before);
        void this.load(this.address);
    }
    override get icon(): string {
        return this.address;
    }
    override set icon(address: string) {
        this.url = address;
    }

    get content(): Obj | undefined {
        return this.children[0];
    }

    /** Natural: in its own size; the others fit it into, around or exactly onto the loader. */
    get fit(): NonNullable<LoaderKid['fit']> {
        return this.fitting!;
    }
    set fit(fit: NonNullable<LoaderKid['fit']>) {
        this.fitting = fit;
        this.arrange();
    }

    get color(): Color {
        return this.tint;
    }
    set color(color: Color) {
        this.tint = toColor(color);
        if (this.content instanceof Picture) this.content.color = this.tint;
    }

    /** Before it joins its parent: a loader without an address may have a loose picture of its own. */
    setup_beforeAdd(data: object[], at: number, ownerIdAddress: string, ownerKey?: string): void {
        const { src } = data[at] as LoaderKid;
        const address = src ?? hooks.loosePicture(ownerIdAddress, this.name, ownerKey);
        if (address) this.url = address;
    }

    /** Shows what lies at the address now, after it has been replaced. */
    reload(): void {
        void this.load(this.address);
    }

    private async load(address: string): Promise<void> {
        if (!address.startsWith('ui://')) {
            const held = address ? hooks.heldPicture(address) : undefined;
            if (held || !address) return this.showFrame(held);
            const frame = await hooks.loadPicture(address);
            // Pictures may arrive in another order than they were asked for.
            if (!this.destroyed && this.address === address) this.showFrame(frame);
            return;
        }
        if (!UIPackage.item(address)) {
            await hooks.loadPackageOf(address);
            if (this.destroyed || this.address !== address) return;
        }
        const item = UIPackage.item(address);
        if (!item) hooks.warn(`loader "${this.name}": nothing at ${address}`);
        if (item?.type === 'image') this.showFrame(UIPackage.frame(address));
        else this.show(item && UIPackage.create(address));
    }

    private showFrame(frame: Frame | undefined): void {
        const { content } = this;
        if (!frame) return this.show(undefined);
        const picture = content instanceof Picture && !(content instanceof Clip) ? content : new Picture(frame);
        picture.frame = frame;
        picture.color = this.tint;
        if (picture === content) this.arrange();
        else this.show(picture);
    }

    private show(content: Obj | undefined): void {
        this.removeChildren(true);
        if (content) this.addChild(content);
        if (content instanceof Clip) content.play();
        this.arrange();
    }

    private arrange(): void {
        const { content, _width: width, _height: height } = this;
        if (!content) return;
        const natural = content instanceof Picture ? content.frame : undefined;
        const own = natural ? [natural.sourceWidth, natural.sourceHeight] : [content.width, content.height];
        const [w, h] = own as [number, number];
        const x = width / (w || 1);
        const y = height / (h || 1);
        const scales = {
            natural: [1, 1],
            inside: [Math.min(x, y), Math.min(x, y)],
            cover: [Math.max(x, y), Math.max(x, y)],
            stretch: [x, y],
        };
        const [scaleX, scaleY] = scales[this.fit] as [number, number];
        if (natural) content.setSize(w * scaleX, h * scaleY);
        else content.setScale(scaleX, scaleY);
        content.setPosition((width - w * scaleX) * this.focus[0], (height - h * scaleY) * this.focus[1]);
        this.crop(this.fit === 'cover' && Math.max(w * scaleX - width, h * scaleY - height) > 1);
    }

    private crop(isLarger: boolean): void {
        if (!isLarger) {
            if (!this.edge) return;
            this.node.mask = null;
            this.edge.destroy();
            this.edge = undefined;
            return;
        }
        if (!this.edge) this.node.mask = this.node.addChild((this.edge = new Graphics()));
        this.edge.clear().rect(0, 0, this._width, this._height).fill(0xffffff);
    }

    protected override sized(): void {
        this.arrange();
    }

    override dispose(): void {
        if (this.address) hooks.letGo(this.address);
        super.dispose();
    }

    override look(attribute: LookAttribute, value: any): void {
        if (attribute === 'src') this.url = value ?? '';
        else if (attribute === 'color') this.color = value ?? 0xffffff;
        else super.look(attribute, value);
    }
}
