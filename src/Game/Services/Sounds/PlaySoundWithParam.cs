using System.Globalization;
using QvEngine;

namespace Game.Services.Sounds;

/// <summary>Lets the clips of a layout play sounds as loud as the player wants them: one of several by its number, or any by its name.</summary>
public sealed class PlaySoundWithParam : Component
{
    /// <summary>The folder with its closing slash.</summary>
    public string Path { get; set; } = "";

    /// <summary>The name of a sound, with {0} for its number.</summary>
    public string Keyword { get; set; } = "{0}";

    public void PlaySoundClipWithIntKeyword(int param) => PlaySoundClipWithClipName(NameOf(param));

    public void PlaySoundClipOneInSameTime(int param) => PlaySoundClipOneInSameTimeWithClipName(NameOf(param));

    public void PlaySoundClipWithClipName(string clipName) => SoundManager.Play_SoundClip(Path, clipName);

    public void PlaySoundClipOneInSameTimeWithClipName(string clipName) => SoundManager.Play_SoundClipOneInSameTime(Path, clipName);

    private string NameOf(int number) => string.Format(CultureInfo.InvariantCulture, Keyword, number);
}
