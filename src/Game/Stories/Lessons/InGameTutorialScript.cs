namespace Game.Stories.Lessons;

/// <summary>A lesson in a battle: a file of the content's folder Tutorials/Ingame or Tutorials/Prologue.</summary>
public sealed class InGameTutorialScript
{
    public IReadOnlyList<InGameTutorialData> Datas { get; init; } = [];
}
