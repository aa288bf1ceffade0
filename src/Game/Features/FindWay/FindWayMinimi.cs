using System.Numerics;
using Game.Services.Assets;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Animation.Tweens;
using QvEngine.Layouts;

namespace Game.Features.FindWay;

/// <summary>Somebody who looks for the way, or knows it already and stands still.</summary>
public sealed class FindWayMinimi : Component
{
    [Bind] private SkeletonGraphic _skeleton;
    [Bind] private GameObject _fxPoof;

    [NotInLayout]
    public string ResourceName { get; private set; } = "";

    public void SetSkeleton(string resourceName, bool isFreeze)
    {
        ResourceName = resourceName;
        GameUtils.SetFindingWaySpine(_skeleton, resourceName);
        (_skeleton.IsFrozen, _skeleton.IsFlipped) = (isFreeze, false);
        _fxPoof.SetActive(false);
    }

    public void ShowFx() => _fxPoof.SetActive(true);

    /// <summary>Runs off.</summary>
    public void Walk(bool toTheLeft)
    {
        _skeleton.IsFlipped = toTheLeft;
        _ = _skeleton.Play("walk");
    }

    /// <summary>Jumps for joy, because a friend has come.</summary>
    public void Jump() => _ = Transform.PunchPosition(new Vector2(0, 36), 0.3f, 2);

    public void ShakeHead() => _ = Transform.PunchPosition(new Vector2(22, 0), 0.4f, 6);
}
