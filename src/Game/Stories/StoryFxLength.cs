using QvEngine;

namespace Game.Stories;

/// <summary>An effect that a page lays over the story. The story waits for it, and it stays until the next page.</summary>
public class StoryFxLength : Component
{
    /// <summary>Seconds that the story waits.</summary>
    [QvEngine.Layouts.LayoutName("seconds")]
    public float TimeLength { get; set; } = 3;

    public bool IsDone { get; private set; }

    /// <summary>Whether the story goes on by itself then. Where there are words the player says when.</summary>
    public virtual bool LeadsOn => false;

    protected override void OnShown()
    {
        IsDone = false;
        CancelCalls();
        CallLater(TimeLength, () => IsDone = true);
    }
}
