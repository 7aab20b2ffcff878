import { Page } from './_grid';

export default <Page empty="背包空空如也" />;
