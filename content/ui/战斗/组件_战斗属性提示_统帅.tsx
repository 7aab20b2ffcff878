import { SkillSign } from './_tips';

export default <SkillSign icon="icon:throne-king" tint="gold" title="统帅压制" />;
