import { TablePacker } from '#tools/ref/TablePacker';
import { SoundPacker } from '#tools/sound/SoundPacker';
import { UiPacker } from '#tools/ui/UiPacker';
import { SchemaPacker } from '#tools/wire/SchemaPacker';
import { FontPacker } from './font/FontPacker';
import type { Packer } from './Packer';
import { PicturePacker } from './PicturePacker';
import { VersionPacker } from './VersionPacker';
import { WorldPacker } from './WorldPacker';

export { tellOfEdit } from './Digests';
export { workers } from './Workers';

/** All kinds of content. What is packed at the same time stands in one list; the tables follow, since they name the others, and then the font with the letters of them all. */
export const packers: Packer[][] = [
    [
        new UiPacker(),
        new PicturePacker(),
        new SoundPacker(),
        new SchemaPacker(),
        new VersionPacker(),
        new WorldPacker(),
    ],
    [new TablePacker()],
    [new FontPacker()],
];
