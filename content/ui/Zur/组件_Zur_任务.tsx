import { Tab, TabRight } from '../公用0组件/_sideways';
import { PageButton } from './_tabs';

/** The tasks that raise the pass: those of the day, and those of the season. */
export default (
    <Tab h={860} pages={{ 页签: ['每日', '赛季'] }}>
        <TabRight gap={12}>
            <row gap={12} self="stretch">
                <PageButton of="ui://公用0组件/按钮_分页" name="按钮_每日" title="每日任务" page="每日" />
                <PageButton of="ui://公用0组件/按钮_分页" name="按钮_赛季" title="赛季任务" page="赛季" />
            </row>
            <box name="节点_分页" grow={1} self="stretch" />
        </TabRight>
    </Tab>
);
