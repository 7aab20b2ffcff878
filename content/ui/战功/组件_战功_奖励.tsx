import { Rows, WideTab } from '../公用0组件/_sideways';
import { READY, TakeAll } from '../公用0组件/_takeAll';

/** The ladder of milestones, and above the bar the highest of them. */
export default (
    <WideTab gap={10} pages={{ ...READY, 激活: ['否', '是'] }}>
        <row self="stretch" bg="title" h={48} align="center" pad={[0, 16, 0, 20]}>
            <text name="文本_充值目标" size={24} rich grow={1} when="激活=否">
                {'再充值[color=#ffd76e]{target}元[/color]，每个刻度多领一份'}
            </text>
            <text size={24} color="gold" grow={1} when="激活=是">
                双份奖励已激活
            </text>
        </row>
        <Rows item="ui://战功/组件_战功_奖励_行" />
        <TakeAll on={[['手机=横', { right: 0, bottom: 0, w: 702 }]]} />
        <image src="ui://公用皮肤/fill-gold" self="stretch" h={3} alpha={0.6} />
        <use of="ui://战功/组件_战功_奖励_行" name="next_tips" />
    </WideTab>
);
