import type { PackedCom } from '#platform/ui/packed';
import type { Size } from './Layout';

export type ItemKind = 'component' | 'image' | 'movieclip' | 'font';

/** All that a layout may know of a component in it. */
export interface Face extends Pick<PackedCom, 'as' | 'w' | 'h' | 'pages'> {
    /** Which of its sizes may change while the game runs: 1 the width, 2 the height. */
    grows: number;
    hasTitle: boolean;
    hasIcon: boolean;
    motions: string[];
}

/**
 * What a layout may ask about other content. Addresses are "ui://package/item", or "icon:name" for what its own atlas
 * gets. All answers are plain data: a packed layout stays good for as long as it would get the same ones.
 */
export interface Library {
    kindOf(address: string): ItemKind | undefined;
    component(address: string): Face;
    sizeOf(picture: string): Size;
    /** The widths of a picture font's characters, in shares of the text size. */
    widthsOf(font: string): Record<string, number>;
    /** Whether there is such a picture in a file of its own. */
    hasFile(name: string): boolean;
}

/** Where the skins lie. */
export const SKINS = 'ui://公用皮肤/';
