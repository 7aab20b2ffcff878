import { WideTab } from '../公用0组件/_sideways';
import { READY } from '../公用0组件/_takeAll';
import { Activation, Gains, PAID, PassTitle, USES } from './_paid';

/** The overview of the pass: what it brings to whoever pays for it. */
export default (
    <WideTab gap={14} pages={{ ...PAID, ...READY }}>
        <box self="stretch" grow={1} when="手机=竖">
            <loader src="ui://Zur/高级" left={0} right={0} top={0} bottom={0} fit="cover" focus={[0.8, 0.85]} />
            <PassTitle />
        </box>
        <Gains h={596} halves />
        {/* Below what can be taken. */}
        <loader
            src="ui://Zur/高级_横"
            left={0}
            w={702}
            top={212}
            bottom={104}
            fit="cover"
            focus={[0.5, 0]}
            when="手机=横"
        />
        <column when="手机=横" left={0} w={702} top={224} gap={6}>
            {USES.map((use) => (
                <text size={24} outline align="center" self="stretch">
                    {use}
                </text>
            ))}
        </column>
        <Activation on={[['手机=横', { left: 0, w: 702, bottom: 0 }]]} />
    </WideTab>
);
