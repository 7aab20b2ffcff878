import { SkillBanner } from './_skillBanner';

export default <SkillBanner side="左" />;
