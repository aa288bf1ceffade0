using QvEngine;
using QvEngine.Animation.Skeletons;

namespace Game.Ui.Widgets;

/// <summary>Gives the figure on its object a face and lets it speak, whatever its body does. "none" takes either back.</summary>
public sealed class Mimic : Component
{
    private const int Emotion = 1, Speech = 2;

    public string Face
    {
        get;
        set => Play(Emotion, field = value);
    } = "none";

    public string Says
    {
        get;
        set => Play(Speech, field = value);
    } = "none";

    /// <inheritdoc />
    protected override void OnShown()
    {
        Play(Emotion, Face);
        Play(Speech, Says);
    }

    private void Play(int track, string animation)
    {
        var figure = Get<SkeletonGraphic>();
        if (figure == null || !figure.IsReady) return;
        if (figure.HasAnimation(animation)) figure.Play(animation, true, track);
        else figure.FadeOut(track, 0.1f);
    }
}
