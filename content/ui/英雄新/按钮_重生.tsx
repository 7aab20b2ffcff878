import { Action } from './_action';

export default <Action icon="icon:cycle">重生</Action>;
