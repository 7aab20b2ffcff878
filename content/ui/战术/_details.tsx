import { Dialog, Half } from '../公用0组件/_dialog';

/** A tactic, and what each of its grades adds. */
export const TacticDetails = () => (
    <Dialog title="战术详情" w={702}>
        <Half>
            <loader name="icon" w={120} h={120} />
            <use of="ui://战术/组件_战术_属性" name="com_tactics" />
        </Half>
        <Half>
            <use of="ui://公用0组件/组件_小标题" title="进阶属性" self="stretch" />
            <list name="list" item="ui://战术/组件_战术_阶级_行" gap={6} w={646} h={284} />
        </Half>
    </Dialog>
);
