export { skins as default } from '../skins';
