/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

/**
 * Groups the shop requests by shop, and every shop has at least an Info and a Buy class. Some
 * shops add to this pair: the hero fragment shop has a refresh, the choose shop an exchange, and
 * the free shop has extra buy times, rewards and a record. As the shops share no common class
 * here, code that serves several of them has to choose the class for each one.
 */
export class RequestShopBountyInfo extends request('ShopBountyInfo') {}
export class RequestShopBountyBuy extends request('ShopBountyBuy') {}
export class RequestShopResourceInfo extends request('ShopResourceInfo') {}
export class RequestShopResourceBuy extends request('ShopResourceBuy') {}
export class RequestShopSkillInfo extends request('ShopSkillInfo') {}
export class RequestShopSkillBuy extends request('ShopSkillBuy') {}
export class RequestShopHeroFragmentInfo extends request('ShopHeroFragmentInfo') {}
export class RequestShopHeroFragmentBuy extends request('ShopHeroFragmentBuy') {}
export class RequestShopHeroFragmentRefresh extends request('ShopHeroFragmentRefresh') {}
export class RequestShopMoneyInfo extends request('ShopMoneyInfo') {}
export class RequestShopMoneyBuy extends request('ShopMoneyBuy') {}
export class RequestShopFreeInfo extends request('ShopFreeInfo') {}
export class RequestShopFreeBuy extends request('ShopFreeBuy') {}
export class RequestShopFreeBuyExtraBuyTimes extends request('ShopFreeBuyExtraBuyTimes') {}
export class RequestShopFreeRewards extends request('ShopFreeRewards') {}
export class RequestShopFreeRecord extends request('ShopFreeRecord') {}
export class RequestShopDiscountInfo extends request('ShopDiscountInfo') {}
export class RequestShopDiscountBuy extends request('ShopDiscountBuy') {}
export class RequestShopChooseInfo extends request('ShopChooseInfo') {}
export class RequestShopChooseBuy extends request('ShopChooseBuy') {}
export class RequestShopChooseExchange extends request('ShopChooseExchange') {}
/**
 * From here on the names begin with CompeteShop instead of Shop; the set of Info, Buy and Refresh
 * is the same as for hero fragments.
 */
export class RequestCompeteShopInfo extends request('CompeteShopInfo') {}
export class RequestCompeteShopBuy extends request('CompeteShopBuy') {}
export class RequestCompeteShopRefresh extends request('CompeteShopRefresh') {}
