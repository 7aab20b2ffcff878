import { Question } from '../提示/_question';

// Shall it be this ring? With what a right guess brings.
export default (
    <Question>
        <row gap={8} align="center">
            <text size={24}>猜中奖励</text>
            <image src="ui://公用0/图标_钻石" w={32} h={32} />
            <text name="文本_奖励数量" size={28} color="gold">
                100
            </text>
        </row>
    </Question>
);
