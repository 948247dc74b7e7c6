/*
 * Shows the media of the recipe form in a square pager, or one large button as long as there is
 * nothing to show. The values and their changes come from useRecipeMedia; this component adds what
 * is on screen: the current page, the sheet to add media, the cropper and the choice of a cover. A
 * photo goes through the cropper before it is replaced, and adding a video leads straight on to
 * its cover. Pages are ordered with the video first, then the photos, then the pictures that are
 * still pending.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { Button } from '@/components/controls/Button';
import { Icon } from '@/components/controls/Icon';
import { IconButton } from '@/components/controls/IconButton';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { usePhotoCropping } from '@/components/cropper/usePhotoCropping';
import { Menu, type MenuOption } from '@/components/overlay/Menu';
import { PageDots } from '@/components/paging/PageDots';
import { Pager, type PagerHandle } from '@/components/paging/Pager';
import { UploadMediaSheet } from '@/components/submission/UploadMediaSheet';
import { TapVideo } from '@/components/video/TapVideo';
import { uploadDefaultImage } from '@/config/addresses';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { colors, hexAlpha, radii, styling, textStyles } from '@/theme';

import { useRecipeMedia } from './useRecipeMedia';
import { VideoThumbnail } from './VideoThumbnail';

/** The recipe's video and photos, one page each, to add, change and remove. */
export function RecipeMediaSubmission() {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const pager = useRef<PagerHandle>(null);
  const [current, setCurrent] = useState(0);
  // An object rather than a bare number, since each new object runs the effect again, even if the
  // page is the same as last time.
  const [target, setTarget] = useState({ page: 0 }); // scrolls to a page that was just added
  // Runs after the render, when the pager has been given the new page. While nothing has been
  // added there is no pager, and the call is skipped. A negative page counts as the first.
  useEffect(() => pager.current?.turnTo(Math.max(0, target.page)), [target]);
  const { photos, chosen, isSelecting, space, video, cover, ...media } = useRecipeMedia((page) =>
    setTarget({ page })
  );
  const hasVideo = video.value !== null;

  const sheet = useVisibilityToggle();
  const covers = useVisibilityToggle();
  const { onPhotoCrop, cropper } = usePhotoCropping();
  // Length of the video as the player reports it: 12.5 seconds become 12500. It stands in when the
  // video's own value has no duration or one of 0.
  const [measured, setMeasured] = useState(0); // ms
  const addVideo = () =>
    media.addVideo(() => {
      // Forgets the length of the previous video, which would otherwise be used for the new one
      // until the player is ready.
      setMeasured(0);
      // The cover sheet is rendered only when there is a video, so this opens it as soon as the
      // form holds the new one.
      covers.onToggleVisibility(true);
    });

  // Must match the pages given to the pager, because the dots are drawn from it. Two photos, one
  // pending picture and a video make 2 + 1 + 1 = 4.
  const count = photos.value.length + chosen.length + Number(hasVideo);
  // This return has to stay below all the hooks, since the component switches between both
  // branches as media come and go, and hooks must run in the same order on each render.
  if (count === 0) {
    return (
      <>
        <Touchable
          disabled={isSelecting}
          onPress={() => sheet.onToggleVisibility(true)}
          style={{ width, height: width }}
          testID="add_media_btn">
          <Picture placeholder={null} source={uploadDefaultImage} style={StyleSheet.absoluteFill} />
          <View style={[styles.veil, photos.isWrong && styles.wrong]}>
            <Icon set="material" name="add-a-photo" color={colors.white} size={40} />
            <Text style={styles.label}>{t('recipeUpload:RECIPE_IMAGE_PLACEHOLDER')}</Text>
          </View>
        </Touchable>
        <UploadMediaSheet
          isVisible={sheet.isVisible}
          onClose={sheet.onToggleVisibility}
          onSelectPhoto={media.addPhotos}
          onSelectVideo={addVideo}
        />
      </>
    );
  }
  // The type of a page decides how it is drawn: a string is a photo, an object with pending is a
  // picture under a spinner and without a menu, and any other object is the video. The player is
  // keyed by its uri, so another video gets a fresh one. The button to add more disappears once
  // there is a video and no space for photos is left; with only one of these used up, the sheet
  // hides that choice.
  return (
    <View>
      <Pager
        height={width}
        onTurn={setCurrent}
        pages={[
          ...(video.value ? [video.value] : []),
          ...photos.value,
          ...chosen.map(({ uri }) => ({ pending: uri })),
        ]}
        ref={pager}
        renderPage={(page, index) =>
          typeof page === 'string' ? (
            <MediaPage
              options={[
                {
                  label: t('submission:EDIT_PHOTO'),
                  // The page stays as it is until the cropper hands back a picture, which then
                  // takes its place.
                  onPress: () =>
                    onPhotoCrop(page, (cropped) => media.replacePhoto(index, [cropped])),
                },
                {
                  label: t('submission:DELETE_PHOTO'),
                  isWarning: true,
                  // An empty list puts nothing in the photo's place, which removes it.
                  onPress: () => media.replacePhoto(index, []),
                },
              ]}
              testID="photo_page">
              <Picture fit="contain" source={page} style={StyleSheet.absoluteFill} />
            </MediaPage>
          ) : 'pending' in page ? (
            <View style={styles.page}>
              <Picture fit="contain" source={page.pending} style={StyleSheet.absoluteFill} />
              <ActivityIndicator color={colors.white} size="large" style={styles.pending} />
            </View>
          ) : (
            <MediaPage
              options={[
                {
                  label: t('submission:EDIT_COVER'),
                  onPress: () => covers.onToggleVisibility(true),
                },
                {
                  label: t('submission:DELETE_VIDEO'),
                  isWarning: true,
                  onPress: media.removeVideo,
                },
              ]}
              style={styles.film}
              testID="video_page">
              <TapVideo
                cover={cover.value}
                iconSize={50}
                key={page.uri}
                onReady={(seconds) => setMeasured(Math.floor(seconds * 1000))}
                uri={page.uri}
              />
              {!cover.value && (
                <Button
                  onPress={() => covers.onToggleVisibility(true)}
                  style={styles.cover}
                  title={t('recipeUpload:VIDEO_COVER')}
                  variant="soft"
                />
              )}
            </MediaPage>
          )
        }
      />
      {(space > 0 || !hasVideo) && (
        <Button
          disabled={isSelecting}
          onPress={() => sheet.onToggleVisibility(true)}
          style={styles.more}
          testID="add_media_btn"
          title={`+ ${t('submission:ADD_MORE')}`}
          variant="soft"
        />
      )}
      <View style={styles.dots}>
        <PageDots count={count} current={current} />
      </View>
      <UploadMediaSheet
        hidePhoto={space === 0}
        hideVideo={hasVideo}
        isVisible={sheet.isVisible}
        onClose={sheet.onToggleVisibility}
        onSelectPhoto={media.addPhotos}
        onSelectVideo={addVideo}
      />
      {video.value && (
        <VideoThumbnail
          cover={cover.value}
          duration={('duration' in video.value && video.value.duration) || measured}
          isVisible={covers.isVisible}
          onChoose={(picture) => {
            // Stores the cover in the form first, then closes the sheet. Closing it in another way
            // leaves the cover as it was.
            cover.change(picture);
            covers.onToggleVisibility(false);
          }}
          onClose={covers.onToggleVisibility}
          video={video.value.uri}
        />
      )}
      {cropper}
    </View>
  );
}

interface MediaPageProps {
  children: ReactNode;
  options: MenuOption[];
  style?: ViewStyle;
  testID: string;
}

/**
 * Frame of a photo or video page, with its menu in the top right corner. The menu passes its open
 * function to the button. A given style comes after the page's own and so can override its
 * background.
 */
function MediaPage({ children, options, style, testID }: MediaPageProps) {
  const { t } = useTranslation();
  return (
    <View style={[styles.page, style]} testID={testID}>
      {children}
      <View style={styles.corner}>
        <Menu options={options}>
          {(open) => (
            <IconButton
              disc={colors.white}
              icon={{ set: 'material', name: 'more-horiz' }}
              label={t('general:GENERAL_MORE')}
              onPress={open}
            />
          )}
        </Menu>
      </View>
    </View>
  );
}

/**
 * Adding a hexAlpha value to a colour appends the opacity to its hex string, so this works only
 * with colours written in six hex digits.
 */
const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    backgroundColor: colors.black + hexAlpha[60],
  },
  wrong: { backgroundColor: 'rgba(30,0,0,0.7)' },
  label: { ...textStyles.title, width: '70%', color: colors.white, textAlign: 'center' },
  page: { flex: 1, backgroundColor: colors.white_6 },
  pending: { ...StyleSheet.absoluteFill, backgroundColor: colors.black + hexAlpha[50] },
  film: { backgroundColor: colors.gray_20 },
  corner: { position: 'absolute', top: 12, right: styling.margin - 2 },
  cover: {
    position: 'absolute',
    top: 12,
    left: styling.margin,
    minHeight: styling.touch,
    borderRadius: radii.round,
  },
  more: {
    position: 'absolute',
    right: styling.margin,
    bottom: 12,
    minHeight: styling.touch,
    borderRadius: radii.round,
  },
  // Between the pictures and the first field, which stays where it is when they come.
  dots: { position: 'absolute', right: 0, bottom: -13, left: 0 },
});
