namespace QvApiModels.Advent;

public sealed class AdventLobby
{
    public int Id { get; set; }
    public long SeasonId { get; set; }
    public long SeasonStartAt { get; set; }
    public long SeasonEndAt { get; set; }
    public AdventState AdventState { get; set; }
    public long StartAt { get; set; }
    public long EndAt { get; set; }
    public List<int>? OperationIds { get; set; } = [];
    public int SelectOperationId { get; set; }
    public ScoutingQuest? ScoutingQuest { get; set; }
    public List<ScoutingQuest>? ClearScoutingQuests { get; set; }
    public long Order { get; set; }
    public long TotalUser { get; set; }
    public AdventRankingList? First { get; set; }
    public bool SeasonReward { get; set; }
}
