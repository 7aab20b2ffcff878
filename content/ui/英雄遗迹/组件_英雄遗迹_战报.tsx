import { RankRow } from '../公用0组件/_ranking';

// Somebody who has fought in a stage: his place, and how many soldiers he has beaten there.
export default (
    <RankRow
        pages={{ 战报: ['有', '无'] }}
        below={
            <text name="文本_击败" size={24} color="dim" self="stretch">
                {'击败兵力 {num}'}
            </text>
        }
    >
        <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_watch" title="观战" w={140} h={88} when="战报=有" />
    </RankRow>
);
