namespace QvApiModels.Guild.War;

public sealed class WarMemberState
{
    public long UserId { get; set; }
    public string? NickName { get; set; }
    public MemberState MemberState { get; set; }
    public long RegenTime { get; set; }
    public int AttackCount { get; set; }
    public int DefenceCount { get; set; }
    public int EliminateCount { get; set; }
    public List<WarMemberStateUnit>? Heroes { get; set; }
    public int ThumbnailMetaId { get; set; }
    public int FrameMetaId { get; set; }
    public int FlagMetaId { get; set; }
    public int TitleMetaId { get; set; }
    public List<int>? FateLvIds { get; set; }
    public int Power { get; set; }
}
