using QvEngine;
using QvEngine.Layouts;

namespace Game.Stories;

/// <summary>An effect that a page lays over the story. The story waits for it, and it stays until the next page.</summary>
public class StoryFxLength : Component
{
    /// <summary>Says that a tap leads on.</summary>
    [Bind] private GameObject? _trArrow;

    /// <summary>Seconds that the story waits.</summary>
    [LayoutName("seconds")]
    public float TimeLength { get; set; } = 3;

    public bool IsDone { get; private set; }

    protected override void OnShown()
    {
        SetDone(false);
        CancelCalls();
        CallLater(TimeLength, () => SetDone(true));
    }

    private void SetDone(bool isDone)
    {
        IsDone = isDone;
        if (_trArrow != null) _trArrow.SetActive(isDone);
    }
}
