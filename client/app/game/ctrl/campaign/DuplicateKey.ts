/** The modes of the campaign hub. */
export const DuplicateKey = {
    KEY_FANGXIAN: 'fangxian',
    KEY_JINGJICHANG: 'jingjichang',
    KEY_SHICHAO_RUQING: 'shichaoruqin',
    KEY_YINGXIONG_YIJI: 'yingxiongyiji',
    KEY_WANGZHE_ZHENGBA: 'wangzhezhengba',
} as const;
