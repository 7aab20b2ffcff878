import { SkillSign } from './_tips';

export default <SkillSign icon="icon:tank-tread" tint="gold" title="碾压" />;
