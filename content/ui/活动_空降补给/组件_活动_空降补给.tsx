import { Tab, TabRight } from '../公用0组件/_sideways';
import { OfferHead } from '../活动/_parts';

// What falls from the sky; nothing does yet.
export default (
    <Tab gap={16} pages={{ 空: ['是', '否'] }}>
        <OfferHead src="ui://活动_空降补给/空降补给" title="空降补给" h={240} />
        <TabRight>
            <list name="list" item="ui://活动/组件_活动_行" gap={12} grow={1} self="stretch" when="空=否" />
            <box grow={1} self="stretch" justify="center" align="center" when="空=是">
                <use of="ui://公用0组件/组件_空状态" title="天上很干净，今天没有空投" />
            </box>
        </TabRight>
    </Tab>
);
