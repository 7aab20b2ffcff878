import { Digits } from './_numbers';

export default <Digits font="ui://战斗/恢复" />;
