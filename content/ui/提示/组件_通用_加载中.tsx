// Lies over everything and takes all taps; the spinner comes when the wait gets long.
export default (
    <com w={750} h={1334} justify="center" align="center">
        <use of="ui://公用1/公用_按钮_空" name="按钮_点击" left={0} right={0} top={0} bottom={0} />
        <use of="ui://提示/组件_加载动画" name="com_loading_ani" />
    </com>
);
