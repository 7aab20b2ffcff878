import { SkillSign } from './_tips';

export default <SkillSign icon="icon:brain" tint="cyan" title="智力压制" />;
