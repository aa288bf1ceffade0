namespace Game.Stories.Lessons;

/// <summary>A lesson in town: a file of the content's folder Tutorials/Outgame.</summary>
public sealed class OutGameTutorialScript
{
    public IReadOnlyList<OutGameTutorialData> Datas { get; init; } = [];
}
