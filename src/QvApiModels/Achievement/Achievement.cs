using QvApiModels.Common;

namespace QvApiModels.Achievement;

public sealed class Achievement
{
    public int Id { get; set; }
    public int MetaId { get; set; }
    public string? Object { get; set; }
    public long ObjectValue { get; set; }
    public int ObjectId { get; set; }
    public int GroupId { get; set; }
    public int Step { get; set; }
    public int RewardId { get; set; }
    public List<RewardItem>? Rewards { get; set; }
    public int AccCount { get; set; }
    public bool Achieved { get; set; }
    public bool Rewarded { get; set; }
}
