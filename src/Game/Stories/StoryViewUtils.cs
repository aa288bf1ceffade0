namespace Game.Stories;

/// <summary>Rules of the story's keys.</summary>
public static class StoryViewUtils
{
    /// <summary>What the speed key leads to.</summary>
    public static PlaySpeed Next(PlaySpeed speed) => speed switch
    {
        PlaySpeed.x1 => PlaySpeed.x2,
        PlaySpeed.x2 => PlaySpeed.x3,
        _ => PlaySpeed.x1,
    };
}
