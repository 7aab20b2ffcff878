import { SkillSign } from './_sign';

export default <SkillSign size={90} color="gold" />;
