namespace QvApiModels.Guild.Ranking;

/// <summary>The body of POST /guild/rank/.</summary>
public sealed class RankRequest
{
    public long UserId { get; set; }

    public override string ToString() => TextForm.WithBlanks(this);
}
