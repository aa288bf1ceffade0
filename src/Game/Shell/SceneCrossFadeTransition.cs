using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Layouts;
using QvEngine.Routines;

namespace Game.Shell;

/// <summary>Lets one picture of a scene melt into another, by a clip of its layout.</summary>
public sealed class SceneCrossFadeTransition : Component
{
    private const float Duration = 1;

    [Bind] private ClipPlayer _crossfadeAnimator;

    /// <summary>Completes when it is over; at once where the layout has no such clip.</summary>
    public async Task SetTrigger(string triggerString)
    {
        if (_crossfadeAnimator.Find(triggerString) is null) return;
        _ = _crossfadeAnimator.Play(triggerString);
        await Wait.Seconds(Duration);
    }
}
