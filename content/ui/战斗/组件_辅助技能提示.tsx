import { SkillSign } from './_tips';

export default <SkillSign icon="icon:rank-3" tint="blue" title="鼓舞" />;
