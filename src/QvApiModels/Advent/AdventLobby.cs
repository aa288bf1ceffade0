namespace QvApiModels.Advent;

/// <summary>One advent as it stands for the player.</summary>
public sealed class AdventLobby
{
    public int Id { get; set; }
    public long SeasonId { get; set; }
    public long SeasonStartAt { get; set; }
    public long SeasonEndAt { get; set; }
    public AdventState AdventState { get; set; }
    public long StartAt { get; set; }
    public long EndAt { get; set; }

    /// <summary>Those on offer.</summary>
    public List<int>? OperationIds { get; set; } = [];

    /// <summary>0 until one is chosen.</summary>
    public int SelectOperationId { get; set; }

    public ScoutingQuest? ScoutingQuest { get; set; }
    public List<ScoutingQuest>? ClearScoutingQuests { get; set; }

    /// <summary>The player's place, or 0.</summary>
    public long Order { get; set; }

    public long TotalUser { get; set; }
    public AdventRankingList? First { get; set; }

    /// <summary>A reward for season points waits.</summary>
    public bool SeasonReward { get; set; }
}
