namespace QvApiModels.Expedition;

/// <summary>What the team went through, and the bonus that came of it.</summary>
public sealed class ExpeditionDiary
{
    public List<ExpeditionReward>? ExpeditionRewards { get; set; }
    public int BonusPointSum { get; set; }

    /// <summary>How full the gauge is, from 0 to 1.</summary>
    public double BonusPointRate { get; set; }

    /// <summary>The highest threshold of the gauge that was reached.</summary>
    public double BonusPointApplyRate { get; set; }

    public List<int>? DiaryMetaIds { get; set; }

    /// <summary>Unit ids, not inventory slots. Beside a deck they follow its places, with 0 for an empty one.</summary>
    public List<int>? HeroMetaIds { get; set; }

    public List<int>? Helpers { get; set; }
}
