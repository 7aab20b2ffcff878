import { Continuity } from './_continuity';

// The second round: a reward after three days, and one after five.
export default (
    <Continuity round="第二轮">
        <list name="列表_累计" item="ui://连续充值/组件_活动_连续充值_累计" dir="row" gap={14} self="stretch" h={214} />
    </Continuity>
);
