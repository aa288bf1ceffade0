using QvEngine;

namespace Game.Stories;

/// <summary>An effect that a page lays over the story. The story waits for it, and it stays until the next page.</summary>
public class StoryFxLength : Component
{
    /// <summary>Seconds that the story waits.</summary>
    [QvEngine.Layouts.LayoutName("seconds")]
    public float TimeLength { get; set; } = 3;

    public bool IsDone { get; private set; }

    protected override void OnShown()
    {
        IsDone = false;
        CancelCalls();
        CallLater(TimeLength, () => IsDone = true);
    }
}
