import { Tab, TabRight } from '../公用0组件/_sideways';
import { READY } from '../公用0组件/_takeAll';
import { Activation, Gains, PAID, PassTitle, USES } from './_paid';

/** The overview of the pass: what it brings to whoever pays for it. */
export default (
    <Tab h={860} pages={{ ...PAID, ...READY }}>
        <box self="stretch" grow={1} when="手机=竖">
            <loader src="ui://Zur/高级" left={0} right={0} top={0} bottom={0} fit="cover" focus={[0.8, 0.85]} />
            <PassTitle />
        </box>
        <TabRight low>
            <Gains low />
            <text size={24} align="center" self="stretch" when="手机=横">
                {USES.join('　')}
            </text>
            <Activation />
        </TabRight>
    </Tab>
);
