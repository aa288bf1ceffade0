namespace QvApiModels.Expedition;

public sealed class ExpeditionDiary
{
    public List<ExpeditionReward>? ExpeditionRewards { get; set; }
    public int BonusPointSum { get; set; }
    public double BonusPointRate { get; set; }
    public double BonusPointApplyRate { get; set; }
    public List<int>? DiaryMetaIds { get; set; }
    public List<int>? HeroMetaIds { get; set; }
    public List<int>? Helpers { get; set; }
}
