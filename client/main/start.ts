import '#platform/host/replacements';
import { pictures } from '#platform/assets/Pictures';
import { resources } from '#platform/assets/Resources';
import { sound } from '#platform/sound/Sound';
import { browserHost } from '#platform/stage/browserHost';
import { Stage } from '#platform/stage/Stage';
import { probe } from '#platform/ui/probe';
import { AppMain } from './AppMain';

resources.open({
    base: 'resources/',
    versions: import.meta.env.VITE_VERSIONS,
    toPicture: (file, path) => pictures.toPicture(file, path),
    toSound: (file) => sound.toClip(file),
});
const stage = await Stage.start(
    browserHost({
        load: (path) => resources.load(path, 'picture'),
        held: (path) => resources.held(path, 'picture'),
    }),
);
document.getElementById('late')?.remove();
// For tests, and for developers at the console.
if (import.meta.env.MODE !== 'production') globalThis.ui = probe;

const main = new AppMain(stage);
main.onLoad();
main.start();
