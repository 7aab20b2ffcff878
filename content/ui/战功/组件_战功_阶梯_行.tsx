const ENDS = ['空', '最上', '中间', '最下左', '最下右'];
const FILLED = ['无', '左开始到左', '左开始到右', '右开始到右', '右开始到顶', '满'];

/** A stretch of the path: dark, and gold where the points have come. */
const Way = ({
    at,
    w,
    h,
    ends,
    filled,
}: {
    at: [number, number];
    w: number;
    h: number;
    ends: string;
    filled: string;
}) => (
    <box w={w} h={h} at={at} when={`端=${ends}` as never}>
        <image src="ui://公用皮肤/track" left={0} right={0} top={0} bottom={0} />
        <image src="ui://公用皮肤/fill-gold" left={4} right={4} top={4} bottom={4} when={`进度=${filled}` as never} />
    </box>
);

// Two milestones side by side, and the path that winds from the left one to the right one, and from there up and back.
export default (
    <com w={702} h={190} pages={{ 端: ENDS, 进度: FILLED }} on={[['端=空', { h: 30 }]]}>
        <Way at={[151, 172]} w={400} h={18} ends="最上|中间" filled="左开始到左|左开始到右|满" />
        <Way at={[151, 92]} w={18} h={98} ends="最上|中间" filled="左开始到左|左开始到右|满" />
        <Way at={[151, 92]} w={400} h={18} ends="最上|中间|最下左" filled="左开始到右|满" />
        <Way at={[533, 0]} w={18} h={110} ends="中间|最下左|最下右" filled="右开始到顶|满" />
        <use of="ui://战功/组件_战功_阶梯_奖励" name="item_left" at={[50, 20]} when="端=最上|中间|最下左" />
        <use of="ui://战功/组件_战功_阶梯_奖励" name="item_right" at={[432, 20]} when="端=最上|中间|最下左|最下右" />
    </com>
);
