/**
 * Labels four icons in English with one short word each: plan, shop, track and progress.
 */
export const iconSection = { plan: 'Plan', shop: 'Shop', track: 'Track', progress: 'Progress' }
