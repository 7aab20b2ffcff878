import { SkillSign } from './_tips';

export default <SkillSign icon="icon:biceps" tint="red" title="武力压制" />;
