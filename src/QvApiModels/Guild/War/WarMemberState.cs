namespace QvApiModels.Guild.War;

/// <summary>A member on the battlefield, with the wounds that the defenders keep between attacks.</summary>
public sealed class WarMemberState
{
    public long UserId { get; set; }
    public string? NickName { get; set; }
    public MemberState MemberState { get; set; }
    public long RegenTime { get; set; }
    public int AttackCount { get; set; }
    public int DefenceCount { get; set; }

    /// <summary>How often the defence was wiped out.</summary>
    public int EliminateCount { get; set; }

    public List<WarMemberStateUnit>? Heroes { get; set; }
    public int ThumbnailMetaId { get; set; }
    public int FrameMetaId { get; set; }
    public int FlagMetaId { get; set; }
    public int TitleMetaId { get; set; }
    public List<int>? FateLvIds { get; set; }
    public int Power { get; set; }
}
