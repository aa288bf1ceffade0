namespace QvApiModels.Guild.Ranking;

/// <summary>The body of POST /guild/rank/reward.</summary>
public sealed class RankRewardRequest
{
    public long UserId { get; set; }

    public override string ToString() => TextForm.WithBlanks(this);
}
