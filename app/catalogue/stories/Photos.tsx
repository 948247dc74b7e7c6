/*
 * Tries out the phone's photos and videos: choosing several photos, choosing and cropping one,
 * choosing a video, and uploading the result. What is chosen goes into state, from which the
 * previews are drawn. Upload is shared by the photo and the video and knows only a function that
 * returns a promise, so each example decides what is sent.
 */
import { useState } from 'react';
import { ActivityIndicator, ScrollView } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { usePhotoCropping } from '@/components/cropper/usePhotoCropping';
import { usePhotoSelect } from '@/hooks/usePhotoSelect';
import { useVideoSelect } from '@/hooks/useVideoSelect';
import type { SelectedVideo } from '@/models/forms';
import { showFailure } from '@/services/failures';
import { uploadImage, uploadVideos } from '@/services/uploads';
import { byteToMB, secondToDuration } from '@/utils/numbers';

import { Example } from '../Example';
import { useSamples } from '../useSamples';

export function Photos() {
  const { picture } = useSamples();
  const { selectPhotos } = usePhotoSelect(9);
  const { selectPhotos: selectPhoto } = usePhotoSelect(1);
  const selectVideo = useVideoSelect();
  // The cropper has to be rendered below as well: onPhotoCrop only asks for a crop, and its result
  // comes back through the callback, here setPhoto.
  const { onPhotoCrop, cropper } = usePhotoCropping();
  const [photos, setPhotos] = useState<string[]>([]);
  // Begins with a sample picture, so cropping and uploading can be tried before a photo is chosen.
  // Choosing nothing leaves it as it is, since the callback checks that there is a first photo.
  const [photo, setPhoto] = useState(picture('rendang'));
  const [video, setVideo] = useState<SelectedVideo>();
  // Each Upload has the photo or the video's uri as its key. A new choice therefore mounts a fresh
  // one, and the address of the previous upload disappears instead of standing beneath the wrong
  // picture.
  return (
    <>
      <Example title="Up to nine photos">
        <Button onPress={() => void selectPhotos(setPhotos)} title="Choose photos" />
        {photos.length > 0 && (
          <ScrollView contentContainerStyle={{ gap: 8 }} horizontal>
            {photos.map((uri) => (
              <Picture key={uri} source={uri} style={{ width: 90, height: 90, borderRadius: 10 }} />
            ))}
          </ScrollView>
        )}
      </Example>
      <Example title="One photo, cropped and uploaded">
        <Picture fit="contain" source={photo} style={{ height: 220, borderRadius: 12 }} />
        <Button
          onPress={() => void selectPhoto(([chosen]) => chosen && onPhotoCrop(chosen, setPhoto))}
          title="Choose and crop"
        />
        <Button onPress={() => onPhotoCrop(photo, setPhoto)} title="Crop" variant="outline" />
        {cropper}
        <Upload key={photo} upload={() => uploadImage(photo)} />
      </Example>
      <Example title="A video of at most 92 seconds and 300 MB">
        <Button onPress={() => void selectVideo(setVideo)} title="Choose a video" />
        {video && (
          <>
            <Text>
              {video.contentType}, {secondToDuration(video.duration)}, {byteToMB(video.fileSize)} MB
            </Text>
            <Upload key={video.uri} upload={() => uploadVideos(video)} />
          </>
        )}
      </Example>
    </>
  );
}

function Upload({ upload }: { upload: () => Promise<string | null> }) {
  // Undefined before the first upload and null if the upload yields no address; React shows
  // nothing for either.
  const [address, setAddress] = useState<string | null>();
  const [isLoading, setLoading] = useState(false);
  const start = () => {
    setLoading(true);
    // The failure handler is the second argument of then, so a rejected upload ends in a message
    // and the promise is settled again. Finally runs in both cases, which keeps the button from
    // loading forever. An earlier address stays visible after a failure.
    upload()
      .then(setAddress, () => showFailure())
      .finally(() => setLoading(false));
  };
  return (
    <>
      <Button isLoading={isLoading} onPress={start} title="Upload" variant="outline" />
      {isLoading && <ActivityIndicator />}
      <Text>{address}</Text>
    </>
  );
}
