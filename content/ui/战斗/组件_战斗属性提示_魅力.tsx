import { SkillSign } from './_tips';

export default <SkillSign icon="icon:charm" tint="amber" title="魅力压制" />;
