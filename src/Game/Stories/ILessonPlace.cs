namespace Game.Stories;

/// <summary>A scene that holds something back while a lesson is given.</summary>
public interface ILessonPlace
{
    void OnLessonEnded();
}
