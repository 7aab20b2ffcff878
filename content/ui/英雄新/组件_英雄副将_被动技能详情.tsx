import { GeneralSkill } from './_generalSkill';

// What a second general's soldiers are known for.
export default <GeneralSkill title="副将被动技能" />;
