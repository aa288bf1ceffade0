using QvEngine;

namespace Game.Stories;

/// <summary>Lessons.</summary>
public sealed partial class TutorialManager : Component
{
    public void OnInitialize() { }

    public bool IsPlaying(TutorialType type) => false;
}
