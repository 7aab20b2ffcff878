import { RisingNumber } from './_numbers';

export default <RisingNumber font="ui://战斗/恢复" />;
