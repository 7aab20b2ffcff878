import { GeneralSkill } from './_generalSkill';

// What a second general does in battle.
export default (
    <GeneralSkill title="副将主动技能">
        <text name="文本_发动" size={24} rich color="dim" self="stretch">
            {'发动时机：{type}'}
        </text>
    </GeneralSkill>
);
