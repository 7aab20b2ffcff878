/*
 * Builds the UI packages in two stages. Laying out comes first and at once, since the index and
 * the icons to be drawn both follow from the packed layouts; drawing the pictures and writing each
 * package's description is handed back as a function to be called later. Work is spared on two
 * levels: within a process through the fields of the packer, and between processes through the
 * cache on disk. A content problem in one layout stops the run before a package is described, so
 * the later steps may count on each layout being there.
 */
import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { icon } from '#content/ui/theme';
import type { PackedItem, PackedPackage } from '#platform/ui/packed';
import { setMetrics } from '#platform/ui/text/measure';
import { at, ContentError } from '#tools/content/ContentError';
import { Digests } from '#tools/content/Digests';
import { importFile } from '#tools/content/importFile';
import { readMade, remember } from '#tools/content/made';
import type { Files, Later, Packer } from '#tools/content/Packer';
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
/**
 * Holds the packed layouts together with the state of the rules they were packed under.
 */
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
    /**
     * Taken once, when the packer is made. Layouts check their own markup and answers, but not the
     * code, metrics and theme behind them; this covers those for what is read from disk.
     */
    private readonly rules = stateOf(RULES);
    /**
     * Undefined until the first run has laid out; from then on it takes the place of the file in
     * the cache.
     */
    private packed: ReadonlyMap<string, Packed> | undefined;
    /** By package, its pictures and what decided them: an edit reads only its own. */
    private readonly drawn = new Map<string, { key: string; pictures: PackedPictures }>();

    /**
     * The index needs names, kinds and layouts but no drawn pictures, so it is ready here while
     * the packages wait.
     */
    async pack(): Promise<Map<string, string | Later>> {
        const digests = new Digests();
        const { sources, packed } = await this.layOut(digests);
        // Worked out once and shared by the packages, so that a change in the drawing code makes
        // each of them draw again.
        const drawer = digests.of(...DRAWER);
        const packages = [...sources].map(([name, source]): [string, Later] => [
            `fgui/${name}.json`,
            () => this.packPackage(name, source, packed, drawer),
        ]);
        // Icons are listed with the package whose layouts use them, as images, because they go
        // into its own atlas. The id has to be made in the same way as in the package's
        // description.
        const contents = [...sources].map(([name, source]) => ({
            id: idOf(name, 8),
            name,
            items: [
                ...[...source.layouts.keys()].map((layout) => ({ name: layout, type: 'component' as const })),
                ...Object.entries(source.pictures).map(([picture, { kind }]) => ({ name: picture, type: kind })),
                ...iconsOf(name, source, packed).map((icon) => ({ name: icon, type: 'image' as const })),
            ],
        }));
        const index = JSON.stringify(packageIndex(contents, packed));
        return new Map<string, string | Later>([...packages, ['fguiConfig/fguipkginfo.json', index]]);
    }

    /** All layouts, without the pictures in them; their names are told to the compiler. */
    async layOut(
        digests = new Digests(),
    ): Promise<{ sources: ReadonlyMap<string, PackageSource>; packed: ReadonlyMap<string, Packed> }> {
        // Has to come before the layouts are packed, since the size of a text depends on the
        // metrics.
        setMetrics(JSON.parse(readFileSync(METRICS, 'utf8')));
        const sources = await readSources(FOLDER, digests);
        const files = await remember(
            () => ['names', digests.of(FILE_PICTURES)],
            async () => Object.keys(await importFile<Pictures>(FILE_PICTURES)),
        );
        const { packed, problems } = new Layouts(sources, new Set(files), this.packed ?? this.fromLastTime());
        // Written on the first run of a process only. Later edits stay in memory, and entries that
        // are out of date by the next start are found by their markup and answers. Refused layouts
        // aren't in the map, but the good ones are saved even when there are problems.
        if (!this.packed) await writeWhole(LAYOUTS, JSON.stringify({ rules: this.rules, packed: [...packed] }));
        this.packed = packed;
        // Comes before the problems are thrown, so the compiler learns the names of the good
        // layouts even when others are refused.
        await writeLayoutTypes(packed);
        if (problems.length) throw new ContentError(problems);
        return { sources, packed };
    }

    /**
     * No file, or one written under other rules, gives an empty map, and then everything is packed
     * anew.
     */
    private fromLastTime(): ReadonlyMap<string, Packed> {
        const { rules, packed } = existsSync(LAYOUTS) ? JSON.parse(readFileSync(LAYOUTS, 'utf8')) : {};
        return new Map(rules === this.rules ? packed : []);
    }

    /** The description of a package, and its atlases. */
    private async packPackage(
        name: string,
        source: PackageSource,
        packed: ReadonlyMap<string, Packed>,
        drawer: string,
    ): Promise<Files> {
        const { atlases, pictures } = await this.draw(name, source, iconsOf(name, source, packed), drawer);
        // Of a packed layout only the component goes into the package; its names, markup digest
        // and answers serve the build alone. The id is made from the item's name, but an id that
        // the item brings along would win, as it is spread last.
        const items = [
            ...[...source.layouts.keys()].map((layout) => {
                const { com } = packed.get(`ui://${name}/${layout}`)!;
                return { type: 'component', name: layout, com };
            }),
            ...pictures,
            ...atlases.map(({ item }) => item),
        ].map((item) => ({ id: idOf(item.name, 12), ...item }) as PackedItem);
        const description: PackedPackage = { id: idOf(name, 8), name, items };
        return new Map<string, string | Uint8Array>([
            [`fgui/${name}.json`, JSON.stringify(description)],
            ...atlases.map(({ item, picture }) => [`${item.file}.webp`, picture] as const),
        ]);
    }

    /** The pictures that a package declares, and the icons in its layouts; drawn only when one of them is new. */
    private async draw(
        packageName: string,
        { drawings, digest, file }: PackageSource,
        icons: readonly string[],
        drawer: string,
    ): Promise<PackedPictures> {
        // A function, because the digest is asked for again when the inputs are remembered.
        // Joined, they make one text such as "package,试,(digest),icon:a,icon:b,(drawer)", so a new
        // icon in a layout changes the key just as an edited picture does.
        const inputs = () => ['package', packageName, digest(), icons, drawer];
        const key = inputs().join();
        const pack = async (): Promise<string> => {
            const sources = Object.entries(await drawings());
            // The picture keeps its full name, "icon:medal", which the layouts refer to, while the
            // theme is asked for "medal".
            for (const name of icons) sources.push([name, icon(name.slice('icon:'.length))]);
            return at(`${file}, `, packPictures(`fgui/${packageName}`, sources));
        };
        // An unchanged package is answered from memory, without reading its pictures from the disk
        // again.
        const before = this.drawn.get(packageName);
        if (before?.key === key) return before.pictures;
        const pictures = await readMade<PackedPictures>(await remember(inputs, pack, existsSync));
        this.drawn.set(packageName, { key, pictures });
        return pictures;
    }
}

/** The icons in the layouts of a package, by name. */
function iconsOf(name: string, { layouts }: PackageSource, packed: ReadonlyMap<string, Packed>): string[] {
    const home = `ui://${name}/`;
    const names = [...layouts.keys()].flatMap((layout) => packed.get(home + layout)!.names);
    const icons = names.filter((address) => address.startsWith(`${home}icon:`));
    return [...new Set(icons)].toSorted().map((address) => address.slice(home.length));
}

/** The same from build to build, since clients keep what they have loaded. */
const idOf = (name: string, length: number): string => createHash('sha1').update(name).digest('hex').slice(0, length);
