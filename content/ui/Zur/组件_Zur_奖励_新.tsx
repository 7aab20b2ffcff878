import { Rows, WideTab } from '../公用0组件/_sideways';
import { READY, TakeAll } from '../公用0组件/_takeAll';
import { TrackNames } from './_level';

/** All levels with their rewards, and at the bottom the next one that is worth waiting for. */
export default (
    <WideTab gap={10} pages={READY}>
        <row self="stretch" gap={12}>
            <TrackNames />
            <TrackNames when="手机=横" />
        </row>
        <Rows item="ui://Zur/组件_Zur_奖励_等级" />
        <TakeAll on={[['手机=横', { right: 0, bottom: 14, w: 702 }]]} />
        <use of="ui://Zur/组件_Zur_奖励_等级" name="next_tips" />
    </WideTab>
);
