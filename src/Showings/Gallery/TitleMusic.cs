using QvEngine;
using QvEngine.Audio;

namespace Showings.Gallery;

/// <summary>Lets the title's music be heard while its object is shown. From one such page to the next it plays on without a break.</summary>
public sealed class TitleMusic : Component
{
    private const float Volume = 0.55f;
    private const float FadeSeconds = 0.3f;

    private static AudioSource? _source;

    protected override void OnShown()
    {
        if (_source == null)
        {
            var holder = new GameObject(nameof(TitleMusic));
            holder.KeepAcrossScenes();
            _source = holder.Add<AudioSource>();
            (_source.Clip, _source.Loop) = (AudioClip.Find("Sounds/BGM/Title/BGM_Title"), true);
        }

        _source.Volume = Volume;
        if (!_source.IsPlaying) _source.Play();
    }

    protected override void OnHidden()
    {
        if (_source != null) _source.FadeTo(0, FadeSeconds);
    }
}
