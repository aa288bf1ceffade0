/*
 * Splits the package's clips into music and sounds, with a list for each. Music goes through the
 * one _music source, which the slider follows and can move, while sounds go to SoundEffects and
 * leave that source alone.
 */
using QvEngine;
using QvEngine.Audio;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Showings.Gallery;

/// <summary>Every piece of music and every sound, to be tapped. The music goes on below the sounds, as loud as in the game.</summary>
public sealed class SoundGallery : Component
{
    private const float MusicVolume = 0.5f;

    [Bind] private ListView _pieces;
    [Bind] private ListView _sounds;
    [Bind] private AudioSource _music;
    [Bind] private Text _txtPlaying;
    [Bind] private Slider _place;

    protected override void OnStarted()
    {
        // Paths that end in the same file name count as one, and the first is kept.
        string[] paths = [.. AudioClip.Paths.DistinctBy(Path.GetFileName)];
        Show(_pieces, [.. paths.Where(IsMusic)], PlayMusic);
        Show(_sounds, [.. paths.Where(static path => !IsMusic(path))], SoundEffects.Play);
    }

    /// <summary>
    /// Without a clip the slider rests at 0. The quiet setting is there so that following the music
    /// does not come back through OnPlaceChanged as a seek.
    /// </summary>
    protected override void OnFrame() => _place.SetQuietly(_music.Clip is { } clip ? _music.Position / clip.Length : 0);

    private static bool IsMusic(string path) => path.Contains("/BGM/", StringComparison.Ordinal);

    private static void Show(ListView list, string[] paths, Action<string> play)
    {
        list.Init<Button>(paths.Length, (row, index) => row.Text = Captions.OfSound(paths[index]), (_, index) => play(paths[index]));
        list.Refill();
    }

    /// <summary>
    /// The volume is set on every start because OnClick_Stop fades it down to 0.
    /// </summary>
    private void PlayMusic(string path)
    {
        (_music.Clip, _music.Volume) = (AudioClip.Find(path), MusicVolume);
        _music.Play();
        _txtPlaying.Value = Captions.OfSound(path);
    }

    [Bind]
    private void OnPlaceChanged(float part)
    {
        if (_music.Clip is { } clip) _music.Position = part * clip.Length;
    }

    [Bind] private void OnClick_Stop() => _music.FadeTo(0, 0.5f);
}
