namespace QvEngine.Input;

/// <summary>Answers a tap: down and up on the object, without a drag or an answered hold in between.</summary>
public interface ITouchClick
{
    void OnTouchClick(Touch touch);
}
