namespace Game.Stories.Lessons;

/// <summary>Who says what.</summary>
public class InGameTalkData
{
    /// <summary>A row of the table of those who can speak.</summary>
    public int NpcId { get; init; }

    public string Animation { get; init; } = "";

    /// <summary>The key of the line.</summary>
    public string ScriptId { get; init; } = "";
}
