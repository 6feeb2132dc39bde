import { navigate, Routes } from '@/core/navigation'

/** The article on the signs of a severe allergic reaction. */
const SEVERE_REACTION_ARTICLE_ID = '30XdUWrYfOmahKLhMRELy0'

export const openSevereReactionArticle = () => navigate(Routes.article, { id: SEVERE_REACTION_ARTICLE_ID })
