import { SkillSign } from './_tips';

export default <SkillSign icon="icon:round-shield" tint="cyan" title="举盾" />;
