namespace QvEngine.Input;

/// <summary>Answers a touch that stays on the object for a while. Such a touch is no click any more.</summary>
public interface ITouchHold
{
    /// <summary>After how many seconds, whatever the speed of the game.</summary>
    float HoldSeconds { get; }

    void OnTouchHold(Touch touch);
}
