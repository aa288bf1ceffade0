namespace Game.Stories.Lessons;

/// <summary>A story that is told in the middle of a lesson.</summary>
public sealed class TutorialStoryData
{
    public int StoryGroupId { get; init; }
}
