import { TablePacker } from '#tools/ref/TablePacker';
import { SoundPacker } from '#tools/sound/SoundPacker';
import { UiPacker } from '#tools/ui/UiPacker';
import { SchemaPacker } from '#tools/wire/SchemaPacker';
import { FontPacker } from './FontPacker';
import type { Packer } from './Packer';
import { PicturePacker } from './PicturePacker';
import { VersionPacker } from './VersionPacker';
import { WorldPacker } from './WorldPacker';

/** All kinds of content. What is packed at the same time stands in one list; the tables come last, since they name the others. */
export const packers: Packer[][] = [
    [
        new UiPacker(),
        new PicturePacker(),
        new FontPacker(),
        new SoundPacker(),
        new SchemaPacker(),
        new VersionPacker(),
        new WorldPacker(),
    ],
    [new TablePacker()],
];
