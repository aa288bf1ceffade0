using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Layouts;

namespace Showings.Gallery;

/// <summary>Somebody who stands about on the front page, cheers now and then, and shows off when tapped.</summary>
public sealed class TownFigure : Component
{
    [Bind] private SkeletonGraphic _figure;

    protected override void OnStarted()
    {
        // Nobody breathes in step with their neighbour.
        if (_figure.Current() is { } idle) idle.Time = Chance.Range(0, idle.Length);
        CallLater(Chance.Range(3f, 14f), () => Perform("win"), Chance.Range(11f, 19f));
    }

    [Bind]
    private void OnClick() => Perform("skill");

    private void Perform(string animation)
    {
        if (_figure.Current() is not { Loops: true }) return;
        _figure.Play(animation, false);
        _figure.Queue("idle");
    }
}
