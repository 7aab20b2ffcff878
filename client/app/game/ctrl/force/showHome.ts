import type { Loader } from '#platform/ui/Loader';

/** Shows where the members of a force are at home. */
export function showHome(loader: Loader, force: number): void {
    loader.url = `res/uiIcon/阵营_家园_${force}`;
}
