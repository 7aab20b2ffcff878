import { SkillSign } from './_tips';

export default <SkillSign icon="icon:full-motorcycle-helmet" tint="amber" title="冲撞" />;
