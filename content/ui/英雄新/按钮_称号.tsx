import { Action } from './_action';

export default <Action icon="icon:ribbon-medal">称号</Action>;
