import { SkillSign } from './_tips';

export default <SkillSign icon="icon:arrow-cluster" tint="green" title="齐射" />;
