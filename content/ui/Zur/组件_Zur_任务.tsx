import { WideTab } from '../公用0组件/_sideways';
import { PageButton } from './_tabs';

const SIDEWAYS = '手机=横';

/** The tasks that raise the pass: those of the day, and those of the season. Sideways they leave room for these buttons. */
export default (
    <WideTab gap={12} pages={{ 页签: ['每日', '赛季'] }}>
        <row gap={12} self="stretch" on={[[SIDEWAYS, { self: 'start', w: 702 }]]}>
            <PageButton of="ui://公用0组件/按钮_分页" name="按钮_每日" order={1} title="每日任务" page="每日" />
            <PageButton of="ui://公用0组件/按钮_分页" name="按钮_赛季" order={1} title="赛季任务" page="赛季" />
        </row>
        <box name="节点_分页" grow={1} self="stretch" on={[[SIDEWAYS, { left: 0, right: 0, top: 0, bottom: 0 }]]} />
    </WideTab>
);
