import { Rows, WideTab } from '../公用0组件/_sideways';
import { READY } from '../公用0组件/_takeAll';
import { Activation, Gains, PAID, PassTitle } from './_paid';
import { PageButton } from './_tabs';

/** The overview of the older pass, with a page for all its rewards. */
export default (
    <WideTab gap={12} pages={{ ...PAID, ...READY, 页签: ['Zur', '奖励预览'] }}>
        <row gap={12} self="stretch">
            <PageButton of="ui://公用0组件/按钮_分页" name="按钮_Zur" title="高级战令" page="Zur" />
            <PageButton of="ui://公用0组件/按钮_分页" name="按钮_奖励预览" title="奖励预览" page="奖励预览" />
        </row>
        <column self="stretch" grow={1} gap={12} when="页签=Zur">
            <box self="stretch" h={200} when="手机=竖">
                <loader src="ui://Zur/高级" left={0} right={0} top={0} bottom={0} fit="cover" />
                <PassTitle />
            </box>
            <Gains halves />
        </column>
        <Rows item="ui://Zur/组件_Zur_奖励_等级" when="页签=奖励预览" />
        <Activation />
    </WideTab>
);
