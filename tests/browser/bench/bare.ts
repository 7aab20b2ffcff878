import 'pixi.js/unsafe-eval';
import { Application, Sprite, Texture } from 'pixi.js';

/** The least that a page with this renderer can be: the yardstick for ours. */
const app = new Application();
await app.init({ preference: 'webgl', resizeTo: window });
document.body.append(app.canvas);
app.stage.addChild(new Sprite({ texture: Texture.WHITE, width: 100, height: 100 }));
