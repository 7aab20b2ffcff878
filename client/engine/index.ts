/* The entry of the bundle "engine". */

export { EngineMain } from './EngineMain';
export { ResourceMgr } from './ResourceMgr';
