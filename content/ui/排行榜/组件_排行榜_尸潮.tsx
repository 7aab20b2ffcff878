import { RankTab } from './_tab';

export default <RankTab row="ui://排行榜/组件_排行榜_尸潮_行" alone />;
