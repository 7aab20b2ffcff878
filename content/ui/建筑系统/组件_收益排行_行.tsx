import { RankRow } from '../公用0组件/_ranking';

export default (
    <RankRow w={604} forceless>
        <image src="ui://公用0/图标_美元" w={30} h={30} />
        <text name="text_num" size={24} color="gold">
            {'{income}/秒'}
        </text>
    </RankRow>
);
