import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { icon } from '#content/ui/theme';
import type { PackedItem, PackedPackage } from '#platform/ui/packed';
import { setMetrics } from '#platform/ui/text/measure';
import { at, ContentError, together } from '#tools/content/ContentError';
import { Digests } from '#tools/content/Digests';
import { importFile } from '#tools/content/importFile';
import { readMade, remember } from '#tools/content/made';
import type { Files, Packer } from '#tools/content/Packer';
import { FILE_PICTURES } from '#tools/content/PicturePacker';
import { stateOf } from '#tools/content/stateOf';
import { CACHE, writeWhole } from '#tools/content/writeWhole';
import type { Pictures } from './drawing';
import { packageIndex } from './index';
import { writeLayoutTypes } from './layoutTypes';
import { Layouts, type Packed } from './Layouts';
import { packPictures } from './pictures/pack';
import type { PackedPictures } from './pictures/sheet/packageSheet';
import { type PackageSource, readSources } from './readSources';

const FOLDER = 'content/ui';
const METRICS = 'content/font/metrics.json';
/** What decides, besides the pictures, how they are drawn and packed. */
const DRAWER = ['draw/paint', 'sheet/packageSheet', 'pack'].map((name) => `tools/ui/pictures/${name}.ts`);
const LAYOUTS = `${CACHE}/layouts.json`;
/** What decides, besides the layouts, how they are packed. */
const RULES = [
    'tools/ui',
    'platform/ui/packed.ts',
    'platform/ui/text',
    METRICS,
    'content/ui/theme.ts',
    'content/ref/audio.ts',
];

/** Packs the layouts and small pictures of `content/ui/` into UI packages, one a folder. */
export class UiPacker implements Packer {
    readonly name = 'ui';
    readonly reads = [FOLDER, FILE_PICTURES, METRICS, 'tools/ui'];
    private readonly rules = stateOf(RULES);
    private packed: ReadonlyMap<string, Packed> | undefined;
    /** By package, its pictures and what decided them: an edit reads only its own. */
    private readonly drawn = new Map<string, { key: string; pictures: PackedPictures }>();

    async pack(): Promise<Files> {
        const digests = new Digests();
        const { sources, packed } = await this.layOut(digests);
        const drawer = digests.of(...DRAWER);
        const packages = await together(
            [...sources].map(([name, source]) => this.packPackage(name, source, packed, drawer)),
        );
        const descriptions = packages.map(({ description }) => description);
        return new Map<string, string | Uint8Array>([
            ...packages.flatMap(({ atlases }) =>
                atlases.map(({ item, picture }) => [`${item.file}.webp`, picture] as const),
            ),
            ...descriptions.map((one) => [`fgui/${one.name}.json`, JSON.stringify(one)] as const),
            ['fguiConfig/fguipkginfo.json', JSON.stringify(packageIndex(descriptions, packed))],
        ]);
    }

    /** All layouts, without the pictures in them; their names are told to the compiler. */
    async layOut(
        digests = new Digests(),
    ): Promise<{ sources: ReadonlyMap<string, PackageSource>; packed: ReadonlyMap<string, Packed> }> {
        setMetrics(JSON.parse(readFileSync(METRICS, 'utf8')));
        const sources = await readSources(FOLDER, digests);
        const files = await remember(['names', digests.of(FILE_PICTURES)], async () =>
            Object.keys(await importFile<Pictures>(FILE_PICTURES)),
        );
        const { packed, problems } = new Layouts(sources, new Set(files), this.packed ?? this.fromLastTime());
        if (!this.packed) await writeWhole(LAYOUTS, JSON.stringify({ rules: this.rules, packed: [...packed] }));
        this.packed = packed;
        await writeLayoutTypes(packed);
        if (problems.length) throw new ContentError(problems);
        return { sources, packed };
    }

    private fromLastTime(): ReadonlyMap<string, Packed> {
        const { rules, packed } = existsSync(LAYOUTS) ? JSON.parse(readFileSync(LAYOUTS, 'utf8')) : {};
        return new Map(rules === this.rules ? packed : []);
    }

    private async packPackage(
        name: string,
        sources: PackageSource,
        packed: ReadonlyMap<string, Packed>,
        drawer: string,
    ): Promise<{ description: PackedPackage; atlases: PackedPictures['atlases'] }> {
        const home = `ui://${name}/`;
        const layouts = [...sources.layouts.keys()].map((layout) => ({ layout, ...packed.get(home + layout)! }));
        const icons = layouts.flatMap(({ names }) => names.filter((address) => address.startsWith(`${home}icon:`)));
        const { atlases, pictures } = await this.draw(name, sources, [...new Set(icons)].toSorted(), drawer);
        const items = [
            ...layouts.map(({ layout, com }) => ({ type: 'component', name: layout, com })),
            ...pictures,
            ...atlases.map(({ item }) => item),
        ].map((item) => ({ id: idOf(item.name, 12), ...item }) as PackedItem);
        return { description: { id: idOf(name, 8), name, items }, atlases };
    }

    /** The pictures that a package declares, and the icons in its layouts; drawn only when one of them is new. */
    private async draw(
        packageName: string,
        { drawings, digest, file }: PackageSource,
        icons: readonly string[],
        drawer: string,
    ): Promise<PackedPictures> {
        const inputs = ['package', packageName, digest, icons, drawer];
        const key = inputs.join();
        const pack = async (): Promise<string> => {
            const sources = Object.entries(await drawings());
            for (const address of icons) {
                const name = address.slice(address.indexOf('icon:'));
                sources.push([name, icon(name.slice('icon:'.length))]);
            }
            return at(`${file}, `, packPictures(`fgui/${packageName}`, sources));
        };
        const before = this.drawn.get(packageName);
        if (before?.key === key) return before.pictures;
        const pictures = await readMade<PackedPictures>(await remember(inputs, pack, existsSync));
        this.drawn.set(packageName, { key, pictures });
        return pictures;
    }
}

/** The same from build to build, since clients keep what they have loaded. */
const idOf = (name: string, length: number): string => createHash('sha1').update(name).digest('hex').slice(0, length);
