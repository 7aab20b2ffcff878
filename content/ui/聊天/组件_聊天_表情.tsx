import { Page } from '../公用0组件/_sideways';
import { INPUT_HEIGHT } from './_tab';

// All emoji, over the field in which the player types; above them those that he has used lately.
export default (
    <Page bg={undefined} pages={{ 最近: ['无', '有'] }} on={[['手机=横', { w: 1472 }]]}>
        <use of="ui://公用1/公用_按钮_空" name="按钮_空" left={0} right={0} top={0} bottom={0} />
        <column left={0} right={0} bottom={INPUT_HEIGHT} align="center" on={[['手机=横', { right: 722 }]]}>
            <column w={750} bg="bar-bottom" pad={[20, 20, 14, 20]} gap={10}>
                <row gap={10} align="center" h={88} when="最近=有">
                    <text size={24} color="dim">
                        最近
                    </text>
                    <list name="list_use" item="ui://聊天/组件_聊天_表情_格" dir="row" gap={4} h={88} grow={1} />
                </row>
                <list
                    name="list"
                    item="ui://聊天/组件_聊天_表情_格"
                    dir="wrap"
                    columns={8}
                    gap={0}
                    w={710}
                    h={530}
                    on={[['手机=横', { h: 352 }]]}
                />
            </column>
        </column>
    </Page>
);
