import { HorizontalList } from '@/components/tiles/HorizontalList';
import { useDynamicSectionFetch } from '@/hooks/api/cook';

/** Recipes under a title, both decided by the server. */
export function DynamicSection({ sectionId }: { sectionId: number }) {
  const { data, isLoading } = useDynamicSectionFetch(sectionId);
  return (
    <HorizontalList
      data={data?.data ?? []}
      isLoading={isLoading}
      pageName="Cook"
      pageSection={data?.title || `Section ${sectionId}`}
      title={data?.title ?? ''}
    />
  );
}
