export const removeHtmlTags = (text = ''): string => text.replace(/<[/!]?[a-z-][^>]*>/gi, '');
