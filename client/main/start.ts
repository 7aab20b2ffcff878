/*
 * Starts the program in a browser: it opens the resources, builds the stage on them, then hands
 * the stage to `AppMain`. The first import is there for its effects alone and stands ahead of the
 * others because modules are evaluated in order.
 */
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
const late = document.getElementById('late');
const stage = await Stage.start(
    browserHost({
        load: (path) => resources.load(path, 'picture'),
        held: (path) => resources.held(path, 'picture'),
    }),
).catch((error: unknown) => {
    // The network isn't to blame.
    if (late && !document.createElement('canvas').getContext('webgl')) {
        // Shown only if a new canvas gives no WebGL context; after other failures the element
        // stays as it was.
        late.textContent = '这个浏览器没有开启 WebGL，画不出游戏。请打开硬件加速，或换一个浏览器再来';
        late.style.animation = 'none';
        late.style.visibility = 'visible';
    }
    // Thrown on, so nothing below runs without a stage.
    throw error;
});
late?.remove();
// For tests, and for developers at the console.
if (import.meta.env.MODE !== 'production') globalThis.ui = probe;

const main = new AppMain(stage);
// Hooks and the screen adapter are set up before `start` lets frames in.
main.onLoad();
main.start();
