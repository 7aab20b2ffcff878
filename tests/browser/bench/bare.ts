import 'pixi.js/unsafe-eval';
import { Application, Container, Sprite, Texture } from 'pixi.js';

/** The least that a page with this renderer can be: the yardstick for ours. */
const app = new Application();
await app.init({ preference: 'webgl', resizeTo: window });
document.body.append(app.canvas);
app.stage.addChild(new Sprite({ texture: Texture.WHITE, width: 100, height: 100 }));

/** With a number behind the address, so many more pictures that move all the time. */
const map = app.stage.addChild(new Container());
for (let i = 0; i < Number(location.search.slice(1)); i++) {
    map.addChild(new Sprite({ texture: Texture.WHITE, x: (i * 37) % 700, y: (i * 91) % 1300, width: 30, height: 30 }));
}
globalThis.beats = [];
app.ticker.add(() => {
    map.x = (map.x + 1) % 50;
    globalThis.beats.push(0);
});
