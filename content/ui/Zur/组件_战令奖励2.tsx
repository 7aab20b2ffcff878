import { Tab, TabRight } from '../公用0组件/_sideways';
import { Gains, PassTitle, USES } from './_paid';

/** The overview of the pass: what it brings to whoever pays for it. */
export default (
    <Tab h={860} pages={{ 激活: ['否', '是'] }}>
        <box self="stretch" grow={1} when="手机=竖">
            <loader src="ui://Zur/高级" left={0} right={0} top={0} bottom={0} fit="cover" focus={[0.8, 0.85]} />
            <PassTitle />
        </box>
        <TabRight low>
            <Gains low />
            <text size={24} align="center" self="stretch" when="手机=横">
                {USES.join('　')}
            </text>
            <row self="stretch" h={92} justify="center">
                <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_激活" title="激活" w={360} when="激活=否" />
                <text size={28} color="gold" align="center" w={400} when="激活=是">
                    已激活，奖励在“奖励”页领取
                </text>
            </row>
        </TabRight>
    </Tab>
);
