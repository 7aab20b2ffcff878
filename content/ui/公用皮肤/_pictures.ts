export { skins as default } from '../theme';
