namespace QvEngine.Input;

/// <summary>Answers a touch that comes over the object or leaves it, wherever it began.</summary>
public interface ITouchHover
{
    void OnTouchEnter(Touch touch);

    void OnTouchExit(Touch touch);
}
