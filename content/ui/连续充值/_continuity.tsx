import { Tab, TabRight } from '../公用0组件/_sideways';
import type { Element } from '#tools/ui/markup';
import { OfferHead, Rewards, TimeLeft } from '../活动/_parts';

/** Gifts for days with a purchase; `children` are those for several days. */
export const Continuity = ({ round, children }: { round: '第一轮' | '第二轮'; children: Element }) => (
    <Tab pages={{ 今日: ['未充值', '已充值'] }}>
        <OfferHead src={`ui://连续充值/${round}`} title="连续充值" h={230}>
            <text name="文本_天数" size={24} rich outline>
                {'本轮已充值[color=#ffd76e]{day}[/color]天，隔天也算'}
            </text>
            <TimeLeft />
        </OfferHead>
        <TabRight>
            {children}
            <Rewards />
        </TabRight>
        <use
            of="ui://公用0组件/按钮_公用_黄_大"
            name="按钮_充值"
            title="今日充值"
            self="center"
            on={[['今日=已充值', { grayed: true }]]}
        />
    </Tab>
);
