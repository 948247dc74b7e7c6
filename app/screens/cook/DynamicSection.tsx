/*
 * Fetches one section by its id and shows it as a horizontal row of recipes, reporting the start
 * and the end of a scroll under event names that depend on `isFeatured`.
 */
import { HorizontalList } from '@/components/tiles/HorizontalList';
import { useDynamicSectionFetch } from '@/hooks/api/cook';
import { logAnalytics } from '@/services/analytics';

interface DynamicSectionProps {
  sectionId: number;
  isFeatured?: boolean; // analytics know this one by name
}

/** Recipes under a title, both decided by the server. */
export function DynamicSection({ sectionId, isFeatured = false }: DynamicSectionProps) {
  const { data, isLoading } = useDynamicSectionFetch(sectionId);
  // `||` also replaces an empty title: section 12 without one is reported as `Section 12`, while
  // the heading passed as `title` below stays empty.
  const name = data?.title || `Section ${sectionId}`;
  // Sent with the dynamic events alone; the featured ones go out without parameters.
  const section = { section_id: sectionId, section_title: name };
  return (
    <HorizontalList
      data={data?.data ?? []}
      isLoading={isLoading}
      onEndReached={() =>
        isFeatured
          ? logAnalytics('vm_scroll_featured_recipes_end')
          : logAnalytics('vm_scroll_dynamic_section_end', section)
      }
      onScrollBeginDrag={() =>
        isFeatured
          ? logAnalytics('vm_scroll_featured_recipes')
          : logAnalytics('vm_scroll_recommended_dynamic_section', section)
      }
      pageName="Cook"
      pageSection={name}
      title={data?.title ?? ''}
    />
  );
}
