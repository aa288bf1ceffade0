namespace QvEngine.Input;

/// <summary>Answers a touch that goes down on the object, and its end wherever that is.</summary>
public interface ITouchPress
{
    void OnTouchDown(Touch touch);

    void OnTouchUp(Touch touch);
}
