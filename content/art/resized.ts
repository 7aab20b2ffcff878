/*
 * Scales a drawing evenly to a new width; only the height is rounded, so 151.5 becomes 152.
 */
import type { Drawing } from '#tools/ui/drawing';
import { group } from './svg';

/** The same drawing in another size. */
export function resized({ width, height, body }: Drawing, newWidth: number): Drawing {
    const scale = newWidth / width;
    return { width: newWidth, height: Math.round(height * scale), body: group(`transform="scale(${scale})"`, body) };
}
