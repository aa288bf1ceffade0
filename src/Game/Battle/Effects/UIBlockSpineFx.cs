using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Layouts;

namespace Game.Battle.Effects;

/// <summary>A figure that makes one movement, and is gone.</summary>
public sealed class UIBlockSpineFx : Component
{
    [Bind] private SkeletonGraphic _sgEx;

    public void PlayFx(string aniName, float timeScale)
    {
        _sgEx.TimeScale = timeScale;
        _sgEx.Play(aniName, loops: false, done: GameObject.Destroy);
    }
}
