import { Turner } from './_ranking';

export default (
    <com w={702} h={72}>
        <Turner last="按钮_上一页" next="按钮_下一页" mine="文本_我的排名" page="文本_页" />
    </com>
);
