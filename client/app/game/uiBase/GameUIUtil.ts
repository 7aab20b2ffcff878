import type { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';

/** Finds the standard parts of a screen's component, in its frame "com_pub_layer" or beside it. Each may be missing. */
const find = <T extends Obj = Obj>(com: Com, name: string): T | undefined =>
    com.tmone(`com_pub_layer.${name}`) ?? com.tmone(name);

export const GameUIUtil = {
    getUITitleCom: (com: Com) => find<Obj & { text: string }>(com, 'title'),
    /** Marks a screen that covers everything. */
    getUIFullCoverCom: (com: Com) => find(com, '组件_通用_全屏界面标识'),
    getUICloseCom: (com: Com) => find(com, 'btn_close'),
    getUIBackCom: (com: Com) => find(com, 'btn_back'),
    /** Marks a dialog that a tap beside it closes. */
    getFloatCom: (com: Com) => find(com, '组件_通用_浮动界面标识'),
};
