using Game.Services.Sounds;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Layouts;

namespace Game.Features.Tavern;

/// <summary>What is heard while a legend is called, and what the keeper of the night does. The clips of the show say when; what still sounds ends with them.</summary>
public sealed class LegendActs : Component
{
    private const string Folder = "Sounds/Efx/";

    private readonly HashSet<string> _loops = [];

    protected override void OnHidden()
    {
        foreach (string clip in _loops) SoundManager.Stop_SoundClip(clip);
        _loops.Clear();
    }

    [Bind]
    private void PlayBGM(string name)
    {
        if (name.Length > 0) SoundManager.Play_BGM(name);
    }

    [Bind] private void StopBGM() => SoundManager.Stop_BGM();

    [Bind] private void PlaySoundFx(string clip) => SoundManager.Play_SoundClipOneInSameTime(Folder, clip);

    [Bind]
    private void PlayLoopSFx(string clip)
    {
        if (_loops.Add(clip)) SoundManager.Play_SoundClipOneInSameTime(Folder, clip, loop: true);
    }

    [Bind]
    private void StopLoopSFx(string clip)
    {
        if (_loops.Remove(clip)) SoundManager.Stop_SoundClip(clip);
    }

    /// <summary>She stands in the sky, which is another one for each legend.</summary>
    [Bind]
    private void EventPlaySkeletonAction(string animation)
    {
        if (GameObject.Parent is { } stage && stage.GetInChildren<SkeletonGraphic>() is { } keeper) keeper.PlayOnce(animation, "idle");
    }
}
