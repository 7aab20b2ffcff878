import { ResourceMgr } from '#engine/ResourceMgr';
import { Stage } from '#platform/stage/Stage';

/** The file of a picture that fills the screen: many have another version for windows that are wider than a phone. */
export function fullScreenPicture(file: string): string {
    const wide = file.replace('.', '_宽.');
    const { width, designWidth } = Stage.current;
    return width > designWidth && ResourceMgr.isHasFile(wide) ? wide : file;
}
