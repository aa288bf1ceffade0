namespace QvEngine.Input;

/// <summary>Answers when something that was dragged is let go over the object.</summary>
public interface ITouchDrop
{
    void OnDrop(Touch touch, GameObject dragged);
}
