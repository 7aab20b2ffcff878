import { Ranking } from '../公用0组件/_ranking';

/** The members of a force by one of the things that are counted. */
export const Members = () => (
    <com w={702} h={1000} pages={{ 列表: ['有', '无'] }}>
        <Ranking
            row="ui://阵营/组件_阵营_阵营成员_节点"
            turner={{ last: 'btn_last', next: 'btn_next', mine: 'text_my_rank', page: 'text_page' }}
        />
    </com>
);
